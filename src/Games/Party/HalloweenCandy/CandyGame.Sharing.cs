using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

// All treats come out once more, so that everybody sees how many there are. Whoever has more gives some away.
public sealed partial class CandyGame
{
    // So much of its place a treat may take.
    const float Filled = 0.88f;

    Story LookIntoBags()
    {
        var rows = new List<SpriteRenderer>[eaters.Count];
        var size =
            Filled
            * Places.InRow
            / eaters.Max(eater => eater.Wish.Size * eater.Wish.Treats.Max(treat => treat.Bounds.Size.X));
        foreach (var (side, eater) in eaters.Index())
        {
            if (!dressing.IsWet)
            {
                eater.Open(true);
                eater.Fill(false);
            }
            rows[side] = [];
            foreach (var look in eater.Eaten.Take(Places.MostInRows))
            {
                Sounds.Halloween_Candy_CandyFly.Play();
                var place = Places.InRows(side, rows[side].Count);
                var treat = Put("Treat", new SpriteRenderer(look) { Order = Places.Carried }, BagOf(eater) ?? place);
                treat.Sized(0.1f).ScaleTo(size * eater.Wish.Size, 0.4f).Eased(Ease.OutBack);
                treat.JumpTo(place, 1, 0.4f);
                rows[side].Add(treat);
                yield return Wait.Seconds(0.18f);
            }
            // Also who was touched just now and says it anyway.
            yield return Wait.While(() => Ducking.IsAnyoneHeard());
            yield return eater.Read();
            eater.Play("happy");
        }
        yield return Wait.For(MakeEven(rows));
        yield return Wait.Seconds(0.8f);

        Sounds.Halloween_Candy_CandyFall.Play();
        foreach (var (side, eater) in eaters.Index())
        foreach (var treat in rows[side])
        {
            treat.ScaleTo(0.1f, 0.5f).Eased(Ease.InQuad);
            treat
                .MoveTo(BagOf(eater) ?? treat.Object.Position.AsVector2(), 0.5f)
                .Eased(Ease.InBack)
                .Then(treat.Object.Destroy);
        }
        yield return Wait.Seconds(0.6f);
        if (!dressing.IsWet)
            eaters.ForEach(eater => eater.Fill());
    }

    // One more or less is nothing to be sad about.
    Story MakeEven(List<SpriteRenderer>[] rows)
    {
        var poor = rows[0].Count <= rows[1].Count ? 0 : 1;
        var rich = 1 - poor;
        var given = (rows[rich].Count - rows[poor].Count) / 2;
        if (given == 0)
            yield break;
        Sounds.Halloween_Candy_KidSad.Play();
        yield return eaters[poor].Play("wonder");
        for (; given > 0; given--)
        {
            var gift = rows[rich][^1];
            rows[rich].Remove(gift);
            Sounds.Halloween_Candy_CandyFly.Play();
            yield return gift.JumpTo(Places.InRows(poor, rows[poor].Count), 1.5f, 0.7f);
            rows[poor].Add(gift);
        }
        eaters[poor].Voice.Yum.Play();
        yield return Wait.All([.. eaters.Select(eater => eater.Play("happy"))]);
    }

    // What has been swallowed is only remembered.
    Vector2? BagOf(Eater eater) => dressing.IsWet ? null : eater.Mouth.Position.AsVector2();
}
