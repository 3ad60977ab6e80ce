namespace Corvanta.WorldScreens.Impl;

// The words in which a place tells what happens only there. Spots are pixels from the upper left.
public abstract partial class WorldScreenController
{
    const float SecondsBetweenFriends = 0.22f;
    const float HopSeconds = 0.42f;
    const float LeapSeconds = 0.6f;
    const float Outside = 1300;

    /// <summary>This goes with a thing's surprise. Of several, there is another one at each tap.</summary>
    protected void When(string thing, params Func<Beat>[] happenings) => elements[thing].Answers.AddRange(happenings);

    /// <summary>Snow, rain or petals, as long as the child is there.</summary>
    protected void Falling(ParticleKind kind) => Drifting(kind, new(960, -60));

    /// <summary>Bubbles or sparks from below.</summary>
    protected void Rising(ParticleKind kind) => Drifting(kind, new(960, 1260));

    protected void Drifting(ParticleKind kind, Vector2 from) =>
        Put("Weather", new Particles(kind) { PlaysByItself = true }, Screen.Spot(from.X, from.Y));

    /// <summary>Others are surprised too, one after the other.</summary>
    protected Beat Wake(params string[] things)
    {
        foreach (var (index, thing) in things.Index())
            Tween.Rest(elements[thing], (index + 1) * SecondsBetweenFriends).Then(elements[thing].Surprise);
        return Wait.Frame;
    }

    /// <summary>Side by side they rock to and fro.</summary>
    protected Beat Dance(params string[] things)
    {
        foreach (var (index, thing) in things.Index())
        {
            var dancer = elements[thing];
            var lean = index % 2 == 0 ? 8 : -8;
            dancer
                .TurnTo(lean, 0.2f)
                .Then(dancer.TurnTo(-lean, 0.4f).Eased(Ease.InOutSine).ThereAndBack().Times(6))
                .Then(dancer.TurnTo(0, 0.2f));
        }
        return Wait.Seconds(2.8f);
    }

    /// <param name="seconds">For each hop.</param>
    protected Beat Hop(string thing, int hops = 2, float height = 0.7f, float seconds = HopSeconds) =>
        elements[thing].JumpTo(HomeOf(thing), height, hops * seconds, hops);

    /// <summary>From one stand to the next, and home again.</summary>
    /// <param name="stands">So far away from home, as for <see cref="Glide"/>.</param>
    protected Beat Leap(string thing, params (float X, float Y)[] stands)
    {
        var (it, home) = (elements[thing], HomeOf(thing));
        it.Flipbook.IsAloft = true;
        return stands
            .Select(stand => home + new Vector2(stand.X, -stand.Y) / Screen.PixelsPerUnit)
            .Append(home)
            .Aggregate(
                new Sequence(it),
                (way, stand) => way.Then(it.JumpTo(stand, 0.5f, LeapSeconds)).Rest(SecondsBetweenFriends)
            )
            .Finally(() => it.Flipbook.IsAloft = false);
    }

    /// <summary>On a thread, away through these spots and home again.</summary>
    protected Beat Roam(string thing, float seconds, params (float X, float Y)[] spots)
    {
        var home = new Vector3(HomeOf(thing), 0);
        var book = elements[thing].Flipbook;
        var below = HomeOf(thing) - book.Middle;
        book.IsAloft = true;
        return elements[thing]
            .MoveAlong(
                Route.Through([
                    home,
                    .. spots.Select(spot => new Vector3(Screen.Spot(spot.X, spot.Y) + below, 0)),
                    home,
                ]),
                seconds
            )
            .Eased(Ease.InOutSine)
            .Finally(() => book.IsAloft = false);
    }

    /// <summary>What hangs from above swings, and comes to rest.</summary>
    protected Beat Swing(string thing, float degrees = 12)
    {
        var (it, home) = (elements[thing], HomeOf(thing));
        var length = it.Flipbook.Top.Y - home.Y;
        return Tween.Over(it, 3, Lean).Eased(Ease.Linear);

        void Lean(float share)
        {
            var angle = degrees * (1 - share) * MathF.Sin(3 * MathF.Tau * share);
            var (sine, cosine) = MathF.SinCos(angle * MathF.PI / 180);
            it.Object.LocalAngle = angle;
            it.Object.Position = new Vector3(home + length * new Vector2(sine, 1 - cosine), 0);
        }
    }

    /// <summary>Out at the one side, and in again at the other.</summary>
    protected Beat Cross(string thing, float seconds = 3, bool toTheLeft = false)
    {
        var (it, home) = (elements[thing], HomeOf(thing));
        var edge = Screen.Spot(960 + (toTheLeft ? -Outside : Outside), 0).X;
        return it.MoveXTo(edge, seconds / 2)
            .Eased(Ease.InQuad)
            .Then(it.MoveXTo(-edge))
            .Then(it.MoveXTo(home.X, seconds / 2).Eased(Ease.OutQuad));
    }

    /// <summary>A little way there, and back.</summary>
    protected Beat Glide(string thing, float x, float y = 0, float seconds = 2.4f) =>
        elements[thing]
            .MoveBy(new Vector2(x, -y) / Screen.PixelsPerUnit, seconds / 2)
            .Eased(Ease.InOutSine)
            .ThereAndBack();

    protected Beat Shake(string thing, float degrees = 6) => elements[thing].PunchTurn(degrees, 1.2f, vibrato: 6);

    /// <summary>Bits of paper fly out of it.</summary>
    protected Beat Throw(ParticleKind kind, string from) => Particles.Burst(kind, elements[from].Flipbook.Middle);

    protected Beat Sound(string effect) => happenings.Overlay(SoundClip.At($"Effects/{effect}.ogg"));

    Vector2 HomeOf(string thing) => elements[thing].Flipbook.Foot;
}
