using Sounds = Corvanta.Games.Codes.MoonCode.MoonSounds;

namespace Corvanta.Games.Codes.MoonCode;

// The rocket takes its code along; and when all are up there, what the child has written shines in the night.
public sealed partial class MoonGame
{
    const float SizeOfStarDigit = 0.5f;
    const float GapOfStarDigits = 1.65f;
    const float BetweenStars = 1;

    // What is smaller could not be read among the stars.
    const float SmallestWriting = 3;

    static readonly Vector2 nightAway = new(0, 11);

    // One constellation for each code.
    static readonly Vector2[] constellations = [Screen.Spot(400, 300), Screen.Spot(980, 520), Screen.Spot(1490, 300)];

    Story Launch(LaunchCode code)
    {
        var rocket = rockets[(code.Number - 1) % rockets.Count];
        Guide.IsHeldBack = true;
        Sounds.SFX_CorrectAnswerPopVersion3.Play();
        speaker.Light(isRight: true);
        Sounds.SFX_CameraZoomOut.Play();
        slate.MoveTo(MoonBase.Slate + below, 0.6f).Eased(Ease.InBack);
        yield return Wait.Seconds(0.5f);
        rocket.WakeUp(code.Wanted.Text);
        Particles.Burst(ParticleKind.Stars, rocket.Hull);
        display.MoveTo(MoonBase.Display + above, 0.5f).Eased(Ease.InBack);
        astronaut.LookAt(rocket.Hull);
        astronaut.Play("count");
        yield return Wait.For(CountDown(rocket));
        astronaut.Play("cheer");
        yield return Wait.For(rocket.LiftOff());
        astronaut.Gaze = default;
        if (code.Number < Agenda.Count)
            yield return Say(Sounds.Astronaut_NextRocket, insteadOf: Moment.Right);
        Guide.IsHeldBack = false;
    }

    // Three, two, one: the first tap begins it, and more taps make it faster.
    Story CountDown(Rocket rocket)
    {
        var before = rocket.Taps;
        var isBegun = Wait.Until(() => rocket.Taps > before);
        rocket.Hatch.Role = CueRole.Wanted;
        speaker.IsTalking = true;
        yield return Wait.Any(isBegun, Say(Sounds.Speaker_CodeAccept));
        speaker.IsTalking = false;
        speaker.Light(null);
        yield return Offer(
            isBegun,
            () => Wait.All(Say(Sounds.Speaker_CodeAccept), Hand.Tap(rocket.Hatch)),
            () => Hand.Tap(rocket.Hatch)
        );
        FallSilent();
        rocket.Hatch.Role = CueRole.Toy;
        for (var left = 3; left > 0; left--)
        {
            var taps = rocket.Taps;
            rocket.Count(left);
            yield return Tell(LaunchCode.ClipOf(left));
            yield return Wait.Any(Wait.Until(() => rocket.Taps > taps), Wait.Seconds(0.8f));
        }
    }

    Story ShowStars()
    {
        Guide.IsHeldBack = true;
        Sounds.SFX_CameraZoomIn.Play();
        var night = Put("Night", new SpriteRenderer(MoonBase.Night) { Order = 5 }, MoonBase.Corner + nightAway);
        yield return night.MoveTo(MoonBase.Corner, 1.4f).Eased(Ease.OutCubic);
        astronaut.Play("float");
        Say(Sounds.Astronaut_Stars);
        List<IPlaced> stars = [];
        foreach (var (i, code) in Agenda.Cast<LaunchCode>().Index())
        {
            var middle = constellations[i % constellations.Length];
            StartRoutine(
                rockets[i % rockets.Count].FlyBy(middle + new Vector2(-3.4f, -1), middle + new Vector2(3.4f, 1), 1.6f)
            );
            foreach (var (place, digit) in code.Digits.Index())
            {
                var x = (place - (code.Digits.Count - 1) / 2f) * GapOfStarDigits;
                var ink = written.GetValueOrDefault(code.Number)?.ElementAtOrDefault(place);
                stars.Add(PutConstellation(digit, ink ?? WritingModel.Of(digit.Text), middle + new Vector2(x, 0)));
                Sounds.SFX_ElectricAppear.Play();
                yield return Tell(digit);
                yield return Wait.Seconds(0.5f);
            }
        }
        yield return Guide.Finishes();
        Particles.Burst(ParticleKind.Confetti, Vector2.Zero);
        astronaut.Play("cheer");
        Guide.IsHeldBack = false;
        yield return Encore.IsOver(stars);
    }

    // A thin line along what was written, with a star wherever it turns.
    static StageObject PutConstellation(Item digit, IReadOnlyList<Vector2[]> strokes, Vector2 place)
    {
        var figure = new StageObject("Constellation") { Position = new Vector3(place, 0) };
        foreach (var stroke in Enlarge(strokes))
        {
            var thread = figure.Put(
                "Thread",
                new PaperLine(0.13f)
                {
                    Colour = Colour.Lilac,
                    Order = 6,
                    Lift = 0,
                }
            );
            Array.ForEach(stroke, thread.Add);
            Vector2? last = null;
            foreach (var point in stroke)
                if (last == null || Vector2.Distance(last.Value, point) > BetweenStars)
                {
                    var star = new SpriteRenderer(MoonBase.Star) { Order = 7 };
                    figure.Put("Star", star, point).Sized(Chance.Range(1.7f, 2.5f));
                    last = point;
                }
        }
        figure.Add(new BoxCollider { Size = new Vector2(3.4f, 4.2f) });
        figure.Add(new Toy(() => digit.Audio.PlayAside()));
        figure.LocalScale = new Vector3(0.01f);
        figure.ScaleTo(SizeOfStarDigit, 0.5f).Eased(Ease.OutBack);
        return figure;
    }

    static IEnumerable<Vector2[]> Enlarge(IReadOnlyList<Vector2[]> strokes)
    {
        var points = strokes.SelectMany(stroke => stroke).DefaultIfEmpty().ToList();
        var (low, high) = (points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));
        var size = SmallestWriting / Math.Max(high.X - low.X, high.Y - low.Y);
        return size > 1
            ? strokes.Select(stroke => Array.ConvertAll(stroke, point => (point - (low + high) / 2) * size))
            : strokes;
    }
}
