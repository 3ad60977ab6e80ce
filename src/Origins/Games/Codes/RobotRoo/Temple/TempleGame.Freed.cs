using Sounds = Corvanta.Games.Codes.RobotRoo.RRMayanAudioDB;

namespace Corvanta.Games.Codes.RobotRoo;

// With what has come out of the right stones, the keeper plays before the door opens: at each door something else.
public sealed partial class TempleGame
{
    const float SizeInPlay = 0.52f;
    const int Rounds = 4;
    const float SecondsOfRound = 0.72f;

    // From his feet to the tips of his wings, and to his crest. On his right is the pause button.
    static readonly Vector2[] wingtips = [new(-2, 1.9f), new(0.9f, 1.9f)];
    static readonly Vector2 crest = new(0, 3.2f);
    static readonly Vector2 wholeSky = new(15, 4);

    readonly List<StageObject> freed = [];

    Story PlayWithFreed(CodeQuestion question)
    {
        // However many stand on his head, all of them are seen.
        var share = question.Number == 2 ? Math.Min(1, 2f / freed.Count) : 1;
        foreach (var thing in freed)
            thing.ScaleTo(SizeInPlay * share, 0.4f);
        yield return Wait.For(
            question.Number switch
            {
                1 => Juggle(),
                2 => Balance(share),
                _ => Rain(question),
            }
        );
        freed.Clear();
        quetzal.Play("idle");
        quetzal.Play("cheer");
    }

    // From wing to wing, and at last away over the temple.
    Story Juggle()
    {
        quetzal.Play("juggle");
        for (var toss = 0; toss < Rounds * freed.Count; toss++)
        {
            var (round, place) = (toss / freed.Count, toss % freed.Count);
            Sounds.Tap.Play();
            freed[place]
                .JumpTo(TempleParts.Perch + wingtips[(round + place) % 2], 1.5f, SecondsOfRound)
                .Eased(Ease.Linear);
            freed[place].TurnBy(360, SecondsOfRound);
            yield return Wait.Seconds(SecondsOfRound / freed.Count);
        }
        yield return Wait.Seconds(SecondsOfRound);
        FlyOff();
    }

    // One on top of the other, until somebody has to sneeze.
    Story Balance(float share)
    {
        quetzal.Play("balance");
        var foot = TempleParts.Perch + crest - new Vector2(0, 0.4f * (1 - share));
        foreach (var (number, thing) in freed.Index())
        {
            yield return thing.JumpTo(foot + new Vector2(0, 0.62f * share * number), 1.1f, 0.4f);
            Sounds.Lockin.Play();
        }
        foreach (var thing in freed)
            thing.PunchTurn(14, 1.1f, vibrato: 4);
        yield return Wait.Seconds(0.9f);
        Sounds.Sneeze.Play();
        yield return Wait.Seconds(0.35f);
        quetzal.Play("flinch");
        foreach (var (number, thing) in freed.Index())
        {
            var way = number % 2 == 0 ? -1 : 1;
            thing.TurnBy(way * -540, 1.2f);
            thing.JumpTo(TempleParts.Perch + new Vector2(way * (1.5f + number), -9), 2, 1.2f).Then(thing.Destroy);
        }
        yield return Wait.Seconds(0.9f);
    }

    // They only wanted to fetch the others.
    Story Rain(CodeQuestion question)
    {
        FlyOff();
        quetzal.Gaze = Vector2.UnitY;
        yield return Wait.Seconds(1);
        var pictures = question.Code.Distinct().Select(stone => TempleParts.Pictures[Stones.SignOf(stone)]);
        var shower = new ParticleKind([.. pictures], [Rgba.White])
        {
            Burst = 44,
            Area = wholeSky,
            Lifetime = (2.4f, 2.6f),
            Size = (0.35f, 0.7f),
            Speed = (0, 1),
            Gravity = 8,
            Drag = 0.4f,
            Spin = 160,
        };
        Sounds.Shower.Play();
        Particles.Burst(shower, new Vector2(0, 7.5f));
        quetzal.Play("flinch");
        yield return Wait.Seconds(2);
        quetzal.Gaze = new Vector2(-1, -0.2f);
    }

    void FlyOff()
    {
        foreach (var thing in freed)
            thing.MoveBy(new Vector2(0, 9), 0.7f).Eased(Ease.InQuad).Then(thing.Destroy);
    }
}
