using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

// What becomes of the stars.
public sealed partial class CloudCount
{
    const float StripeWidth = 0.35f;

    // From her hooves, where her rainbow comes out.
    static readonly Vector3 tail = new(0, 1.4f, 0);
    const int InFrontOfStars = 2;
    const float BehindHerTail = 2.8f;
    const int MostHandfuls = 8;
    const int FewestInLastCloud = 6;
    const float BetweenStars = 0.12f;

    // She flies along under the stars, and each that she passes comes along.
    Story GatherStars()
    {
        Sounds.Ending.Play();
        yield return feather.MoveAlong(CloudSky.WayAlongTheStars, AcrossTheSky).Meanwhile(CatchStars);
        stars.ForEach(star => star.BeCaught(feather));
        stars.Clear();
        hollows.ForEach(hollow => hollow.Destroy());
        hollows.Clear();
        ComeBack();
    }

    void CatchStars()
    {
        var near = stars.FindAll(star => Math.Abs(star.Object.Position.X - feather.Object.Position.X) < Reach);
        foreach (var star in near)
            star.BeCaught(feather);
        stars.RemoveAll(near.Contains);
        if (near.Count > 0)
            feather.Play("catch");
    }

    Tween ComeBack()
    {
        Sounds.Ending.FadeOut(1);
        feather.Object.Position = new Vector3(CloudSky.Wings, feather.Object.Position.Z);
        return feather.MoveTo(CloudSky.Perch, 1.2f).Eased(Ease.OutCubic);
    }

    // One last cloud bears no number, and neither do its stars: all that was counted in this game is in it, and it is full.
    Story FillTheSky()
    {
        cloud.Bring("");
        Say(Sounds.LastCloud);
        yield return AskForTaps(FreeAll());
        cloud.Burst();
        bot.Play("cheer");
        yield return Say(Sounds.Outro);
    }

    Story FreeAll()
    {
        var all = Math.Max(Words.Sum(NumberOf), FewestInLastCloud);
        foreach (var handful in Enumerable.Range(0, all).Chunk(1 + all / MostHandfuls))
        {
            yield return NextTap();
            TakeTap();
            foreach (var place in handful)
            {
                var star = Put("Star", new CountedStar(place), cloud.Middle);
                star.FlyTo(CloudSky.SkyPlace(place, all), Flight);
                stars.Add(star);
                Sounds.Correct.FromTake(place % 10).Play();
                yield return Wait.Seconds(BetweenStars);
            }
        }
        yield return Wait.Seconds(Flight);
    }

    // One last round: her tail paints a rainbow, and all the stars fly after her.
    Story FlyWithStars()
    {
        var round = CloudSky.Round;
        var first = BehindHerTail / round.Length;
        var gap = MathF.Min(1.5f / round.Length, 0.7f / stars.Count);
        feather.Order = InFrontOfStars;
        feather.Play("catch");
        yield return feather.MoveTo(CloudSky.BehindTheBanks, 0.8f).Eased(Ease.InOutSine);
        rainbow.Position = feather.Object.Position + tail;
        var stripes = CloudSky
            .Rainbow.Select(colour =>
                rainbow.Put("Stripe", new Trail(StripeWidth, float.PositiveInfinity) { Colour = colour, Lift = 0 })
            )
            .ToList();
        Guide.Say(Moment.Done);
        yield return Tween.Over(this, RoundTheSky, Lead).Eased(Ease.InOutSine);
        bot.Play("cheer");
        yield return Wait.Seconds(1.5f);

        void Lead(float share)
        {
            var way = round.DirectionAt(share);
            feather.Object.Position = round.At(share);
            rainbow.Position = feather.Object.Position + tail;
            // Other than most puppets, she is drawn looking left.
            feather.FacesLeft = way.X > 0;
            // Side by side, wherever she turns.
            foreach (var (i, stripe) in stripes.Index())
                stripe.Object.LocalPosition =
                    0.8f * StripeWidth * ((stripes.Count - 1) / 2f - i) * new Vector3(way.Y, -way.X, 0);
            foreach (var (i, star) in stars.Index())
                if (share - first - i * gap is > 0 and var behind)
                    star.Object.Position = Vector3.Lerp(star.Object.Position, round.At(behind) + Vector3.UnitY, 0.12f);
        }
    }

    void HangHollows(int goal)
    {
        for (var star = 0; star < goal; star++)
        {
            var hollow = Put("Hollow", new SpriteRenderer(CloudSky.Hollow), CloudSky.StarPlace(star, goal))
                .Sized(CloudSky.SizeOfStars(goal))
                .Object;
            hollow.MoveYTo(hollow.Position.Y, 0.6f).Eased(Ease.OutBack).After(star * 0.06f);
            hollow.Position += new Vector3(0, 4, 0);
            hollows.Add(hollow);
        }
    }
}
