using Sounds = Corvanta.Games.Codes.RobotRoo.RobotRooAudioDB;

namespace Corvanta.Games.Codes.RobotRoo;

// The code is danced, or said: by who knows it, and by the robot, which knows only the blocks.
public sealed partial class DanceGame
{
    const int TouchesBeforeHand = 2;
    const int MissesBeforeTakingBack = 3;
    const int GiftsBeforeWords = 2;

    static readonly SoundTable dances = SoundTable.Named("RobotRoo.Data.piecesJoey");
    static readonly SoundTable higherDances = SoundTable.Named("RobotRoo.Data.piecesBilby");
    static readonly SoundTable numbers = SoundTable.Named("RobotRoo.Data.numbers");
    static readonly SoundTable mishaps = SoundTable.Named("RobotRoo.Data.mishaps");

    IReadOnlyList<int> code = [];
    int gifts;

    // What is heard with each number of a code.
    SoundTable Steps => IsDance ? Dances : numbers;

    SoundTable Dances => HasRobotOfBilby ? higherDances : dances;

    protected override Story Perform()
    {
        start.IsAwake = false;
        Sounds.Play.Play();
        Sounds.GlassPanel.Play();
        row.Cover();
        Sounds.ControlDown.Play();
        row.Duck(isDown: true);
        (dancer.Gaze, robot.Gaze) = (Vector2.UnitX, default);
        if (!hasRun)
            yield return SayLine(Line.RunCode);
        hasRun = true;
        Sounds.AntennaCommunicate.Play();
        yield return Wait.Seconds(0.4f);

        var beats = Schedule();
        PlayInTime([.. beats.SelectMany(beat => SoundsOf(beat.Place, beat.At)), .. Ticks(0)]);
        foreach (var (place, at) in beats)
        {
            yield return Tune.Reaches(at);
            yield return Wait.For(DanceOne(place, at));
        }
        LowerMusic(isLow: false);
        (dancer.Gaze, robot.Gaze) = (new(0.6f, -0.8f), new(-0.6f, -0.8f));
    }

    protected override Story Reopen()
    {
        TakeBackWhatIsTriedTooOften();
        Sounds.ControlUp.Play();
        yield return row.Duck(isDown: false);
    }

    static double BeatAt(int step) => step * DanceSteps.Seconds;

    // Between the steps.
    static IEnumerable<(SoundClip? Clip, double At)> Ticks(int steps) =>
        Enumerable
            .Range(0, steps + 1)
            .Select(step =>
                (Sounds.CodeRead.GetConfig()?.audio, BeatAt(step) + DanceSteps.Seconds / 2 * (step < steps ? 1 : 0))
            );

    // Known beforehand, so that all of it keeps time.
    List<(Place Place, double At)> Schedule()
    {
        List<(Place, double)> beats = [];
        var at = 0.0;
        foreach (var place in row.Places)
        {
            beats.Add((place, at));
            at += DanceSteps.Seconds + (row.IsRight(place) ? 0 : DanceSteps.MishapSeconds);
        }
        return beats;
    }

    IEnumerable<(SoundClip? Clip, double At)> SoundsOf(Place place, double at)
    {
        var laid = place.Block!.Number;
        yield return (ClipOf(Steps.Entries[laid]), at);
        yield return (Sounds.CodeRead.GetConfig()?.audio, at + DanceSteps.Seconds / 2);
        if (row.IsRight(place))
            yield break;
        yield return (ClipOf(mishaps.Entries[laid % mishaps.Entries.Count]), at + DanceSteps.Seconds);
    }

    Story DanceOne(Place place, double at)
    {
        var block = place.Block!;
        place.IsLit = true;
        block.Act();
        Move(robot, block.Number);
        if (IsDance)
            Move(dancer, code[place.Index]);
        yield return Tune.Reaches(at + DanceSteps.Seconds);
        place.IsLit = false;
        if (row.IsRight(place))
        {
            if (!block.IsRight)
                Sounds.CorrectBlock.Play();
            block.IsRight = true;
            Particles.Burst(ParticleKind.Stars with { Burst = 6 }, place.Object.Position.AsVector2());
            yield break;
        }
        block.Reject();
        place.Misses++;
        Sounds.Jiggle.Play();
        block.Shake(0.12f, 0.5f);
        row.Uncover(place);
        robot.Play(DanceSteps.MishapOf(block.Number));
        yield return Tune.Reaches(at + DanceSteps.Seconds + 0.35);
        yield return dancer.Play("laugh");
        Move(dancer, code[place.Index]);
        yield return Tune.Reaches(at + DanceSteps.Seconds + DanceSteps.MishapSeconds);
    }

    protected override Story ShowCode()
    {
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        PlayInTime([.. code.Select((step, beat) => (ClipOf(Steps.Entries[step]), BeatAt(beat))), .. Ticks(code.Count)]);
        foreach (var (beat, step) in code.Index())
        {
            yield return Tune.Reaches(BeatAt(beat));
            Move(dancer, step);
        }
        yield return Tune.Reaches(BeatAt(code.Count));
        LowerMusic(isLow: false);
    }

    void PlayInTime(IEnumerable<(SoundClip? Clip, double At)> notes)
    {
        LowerMusic(isLow: true);
        Tune.Play(notes, IsDance ? Mixer.Effects : Mixer.Master);
    }

    static void LowerMusic(bool isLow) => Sounds.BGM_Main.FadeVolume(isLow ? 0.12f : Sounds.BGM_Main.GetVolume(), 0.3f);

    void Move(Actor who, int number)
    {
        if (IsDance)
        {
            who.Play(DanceSteps.Of(number));
            return;
        }
        who.Play("say");
        Bubble.Show(who, $"{number}");
        Particles.Burst(
            ParticleKind.Stars with
            {
                Burst = number,
            },
            who.Object.Position.AsVector2() + new Vector2(0, 4)
        );
    }

    void TakeBackWhatIsTriedTooOften()
    {
        foreach (var place in row.Places)
            if (place is { Misses: >= MissesBeforeTakingBack, Block: { IsWrong: true } block })
            {
                row.SendHome(block);
                place.Misses = 0;
                Sounds.WrongBlock.Play();
            }
    }

    // A block is touched: it does its step, and is heard.
    void Try(Block block)
    {
        block.Act();
        if (block.IsRight)
            Sounds.GlassTap.Play();
        else if (IsDance)
            Tune.Overlay(ClipOf(Steps.Entries[block.Number]));
        else
            AudioHandler.PlayAside(ClipOf(Steps.Entries[block.Number]));
    }

    void AskDancer()
    {
        if (lastDance is not [])
            DanceOn(dancer);
        else if (code.Count > 0 && IsBuilding && !IsShowing)
            Repeat();
        else
            Sounds.KangarooIdleWave.Play();
    }

    void AskRobot()
    {
        if (lastDance is not [])
        {
            DanceOn(robot);
            return;
        }
        Sounds.Tap.Play();
        robot.Play("surprise");
        if (IsBuilding)
            ShowOpenPlaces();
    }

    // When all is over, each tap is one more step.
    void DanceOn(Actor who)
    {
        var step = lastDance[extraSteps++ % lastDance.Count];
        who.Play(DanceSteps.Of(step));
        Tune.Overlay(ClipOf(Dances.Entries[step]));
        Particles.Burst(ParticleKind.Stars, who.Object.Position.AsVector2() + 3 * Vector2.UnitY);
    }

    // What belongs here? It is shown; who goes on asking is shown how to bring a block.
    void AskPlace(Place place)
    {
        Sounds.Tap.Play();
        place.Blink();
        if (IsShowing)
            return;
        Move(dancer, code[place.Index]);
        Tune.Overlay(ClipOf(Steps.Entries[code[place.Index]]));
        if (++place.Questions % TouchesBeforeHand == 0 && row.Next is var (block, next))
            Hand.Drag(block, next.Object.Position.AsVector2());
    }

    // Given to somebody, a block is danced by that one. Who gives another is told where blocks belong.
    void OnStrayed(Block block)
    {
        const float reach = 2;
        Sounds.WrongBlock.Play();
        var at = block.Object.Position.AsVector2();
        if (
            new[] { dancer, robot }.FirstOrDefault(who => Vector2.Distance(who.PlaceOf("body"), at) < reach)
            is not { } friend
        )
            return;
        Move(friend, block.Number);
        Tune.Overlay(ClipOf(Steps.Entries[block.Number]));
        if (++gifts >= GiftsBeforeWords)
            ShowWhereBlocksBelong();
    }

    protected override void ShowOpenPlaces()
    {
        Sounds.Highlight.Play();
        base.ShowOpenPlaces();
    }
}
