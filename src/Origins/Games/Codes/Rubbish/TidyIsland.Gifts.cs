/*
 * Opens the drawer, lets one present rise out of it and waits until the child has collected it.
 * GiveGift takes one of two paths: GiveOrdinary, which stays until the gift is done, or GiveToy,
 * which ends with the toy going to the shelf. On both, ComeOut raises the present, and
 * InviteToCollect leaves the invitation in followUp, from where ShowTask can repeat it. Each path
 * clears followUp once the child has answered.
 */
using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

// What was rubbish is a toy now. Most are played with at once; one in four levels stays on the shelf.
public sealed partial class TidyIsland
{
    const int LevelsBetweenToys = 4;

    static readonly Vector2 rise = new(0, 1.1f);

    readonly List<GiftKind> gifts = [.. Enum.GetValues<GiftKind>()];

    Story GiveGift(IslandQuestion question)
    {
        zovo.Make("recycling_mode");
        zovo.Actor.Play("recycle");
        yield return Wait.Seconds(1.6f);
        zovo.Actor.Play("idle");
        zovo.Actor.Play("glad");
        zovo.ShowFinalText(null);
        zovo.Make("CD_Rom_opens");
        yield return Wait.Seconds(0.3f);
        zovo.Make("special_item_appears");
        Particles.Burst(ParticleKind.Stars, Workshop.Drawer);
        // Only question "d" of a level divisible by four qualifies: level 8 leaves 0, level 6
        // leaves 2. If the shelf then gives null, the gift is an ordinary one after all.
        var isSpecial = question.Letter == "d" && question.Level % LevelsBetweenToys == 0;
        yield return Wait.For(
            isSpecial && shelf.GetRandomGift() is { } toy ? GiveToy(toy) : GiveOrdinary(gifts[Answered % gifts.Count])
        );
        zovo.Make("CD_Rom_closes");
    }

    Story GiveOrdinary(GiftKind kind)
    {
        var gift = Put("Gift", new Gift(kind), Workshop.Drawer);
        yield return Wait.For(ComeOut(gift));
        InviteToCollect();
        while (!gift.IsDone)
        {
            // Remembered before the wait, so that any change of Left ends it and the loop looks at
            // IsDone again.
            var left = gift.Left;
            yield return Offer(Wait.Until(() => gift.Left != left), () => Hand.Tap(gift));
            // Now it knows.
            followUp = null;
            Hand.Hide();
            // While nobody is there, the rest of it goes, too.
            if (IsHelped)
                yield return Wait.For(gift.Finish());
        }
        speech.Hush();
        yield return Wait.Seconds(0.6f);
    }

    Story GiveToy(int kind)
    {
        var picture = new SpriteRenderer(Workshop.Toys[kind]) { Order = Workshop.Forward + 1 };
        var toy = Put("Toy", picture, Workshop.Drawer).Object.Add(new Tappable());
        yield return Wait.For(ComeOut(toy));
        InviteToCollect();
        yield return Offer(toy.Tap(), () => Hand.Tap(toy));
        // Otherwise ShowTask would go on asking for a tap on a toy that is already leaving.
        followUp = null;
        Hand.Hide();
        Say(Sounds.ItStays);
        zovo.Make("special_item_goes_into_gallery");
        yield return Wait.For(shelf.SendGiftToGalery(kind, toy));
    }

    void InviteToCollect()
    {
        followUp = () => speech.Say("TapOnTheGiftToCollectIt");
        followUp();
    }

    static Story ComeOut(Component thing)
    {
        thing.Object.LocalScale = new Vector3(0.2f, 0.2f, 1);
        // Growing and rising both take half a second, so waiting for the rise alone covers both.
        thing.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        yield return thing.MoveBy(rise, 0.5f).Eased(Ease.OutBack);
    }
}
