using Sounds = Corvanta.Dovodizudud.SyllableCollider.SyllableColliderAudioDB.Clips;

namespace Corvanta.Dovodizudud.SyllableCollider;

/// <summary>A machine builds words of their parts. The child finds the part that comes next, and carries it there.</summary>
public abstract partial class ColliderGame : MiniGame
{
    readonly Dressing dressing;
    readonly Actor host;
    readonly SoundSource voice = new();
    readonly SpriteRenderer backdrop;
    readonly SpriteRenderer front;
    readonly List<Piece> board = [];
    readonly List<Piece> placed = [];
    readonly LetterColours colours = new();
    StageObject machineRoom = null!;
    StageObject pieceRoom = null!;
    Machine machine = null!;
    int doneBefore;

    private protected ColliderGame(Dressing dressing, string paper)
        : base(new AudioDB<Sounds>(), paper)
    {
        (this.dressing, host) = (dressing, dressing.MakeHost());
        (backdrop, front) = (new SpriteRenderer(dressing.Backdrop), new SpriteRenderer(dressing.Front));
    }

    /// <summary>The words that the machine can build.</summary>
    public IReadOnlyList<Question> Words { get; private set; } = [];

    protected override IEnumerable<Asset> Needs => [dressing.Paper, dressing.HostPuppet, dressing.Lines];

    /// <summary>The child finds the first part of each word, too. Otherwise the machine has it already.</summary>
    bool IsHardMode => Is(Lesson.Game.CurriculumDifficulty, "hard") || Is(Lesson.Game.GameFunction, "p");

    protected override void Cast()
    {
        Put("Backdrop", backdrop, Layout.Corner).With(Sparkling(Sounds.SFX_Tap));
        dressing.Furnish(backdrop.Object);
        machineRoom = Put("Machines");
        Put("Host", host, Layout.HostPlace)
            .Sized(1.15f)
            .With(new Tappable { Tapped = { () => host.Play("hop"), () => Sounds.SFX_Tap.Play() } });
        Put("Front", front, Layout.Corner);
        pieceRoom = Put("Pieces");
        pieceRoom.Add(voice);
        // "Pull the next stone over!"
        foreach (var moment in (Moment[])[Moment.Task, Moment.Again])
            Guide.Add(moment, $"{moment}Next", () => placed.Count > 0);
    }

    public override IEnumerable<Question> Taught => Words;

    protected override string Mechanic => "drag";

    protected override float TimeToThink => Patience.Reading;

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        Words = [.. lesson.Questions.Where(question => question.Parts.Count is > 0 and <= Layout.MostParts)];
        Applaud(words: doneBefore = Done.Count);
    }

    protected override Story Play()
    {
        Sounds.Audio_BGM.Play();
        yield return Enter();

        if (!Due.Any())
            yield return SetUp(Words[^1]);
        foreach (var (number, question) in Words.Index().Skip(doneBefore))
        {
            yield return SetUp(question);
            Begin(question);
            yield return Wait.For(Introduce(question));
            for (var part = 0; part < question.Parts.Count; part++)
                yield return Wait.For(
                    part == 0 && IsGiven(question) || HasDone(Finding(part, number))
                        ? Give(question, part)
                        : AskFor(number, part)
                );
            if (number == 0)
                Analytics.RecordTapsForScreen1();
            Applaud(words: number + 1);
            yield return Wait.For(PowerUp(question));
            if (number < Words.Count - 1)
                yield return Wait.For(ClearAway());
        }

        yield return Wait.For(ShowGallery());
        Finish();
    }

    void Applaud(int words) => dressing.Applaud([.. Words.Take(words).Select(question => question.Wanted)]);

    static bool Is(string cell, string text) => cell.Equals(text, StringComparison.OrdinalIgnoreCase);

    bool IsGiven(Question question) => !IsHardMode && question.Parts.Count > 1;

    Tween SetUp(Question question)
    {
        machine = machineRoom.Put("Machine", new Machine(dressing, question), Layout.MachinePlace + new Vector2(0, 10));
        machine.Touched += () => Replay(question);
        return machine.Stand(isThere: true);
    }

    Playback Greet()
    {
        host.Play("wave");
        var isOfSounds = Lesson.Game.Competency.Contains("blend", StringComparison.OrdinalIgnoreCase);
        return voice.Play(dressing.Lines[dressing.GreetingFor(isOfSounds)]);
    }

    // The whole picture is seen for as long as the word is heard. Then its sockets tell how many parts it has.
    Story Introduce(Question question)
    {
        yield return Wait.All(machine.ShowWhole(isOpen: true), Guide.Finishes());
        yield return question.Wanted.Audio.PlayCurriculum().AsDelay();
        yield return Wait.Seconds(0.5f);
        yield return machine.ShowWhole(isOpen: false);
        for (var part = 0; part < question.Parts.Count; part++)
        {
            machine.WaitFor(part);
            Sounds.SFX_Tap.Play();
            yield return machine.Call();
        }
        machine.WaitFor(null);
    }

    Story Give(Question question, int part)
    {
        var given = PutPiece(question.Wanted, question.Wanted.Phonemes[part], kind: part, Layout.BoardPlace(0, 1));
        yield return given.ComeUp(after: 0);
        yield return Wait.For(Connect(given, part, question));
    }

    Story Connect(Piece piece, int part, Question question)
    {
        machine.WaitFor(null);
        placed.Add(piece);
        yield return piece.LockIn(machine.Socket(part));
        Sounds.Syllable_Collider_CorrectAnswerPopVersion3.FromTake(part).Play();
        Particles.Burst(ParticleKind.Sparkles, piece.Object.Position.AsVector2() + Vector2.UnitY);
        var isLast = part == question.Parts.Count - 1;
        yield return Wait.All(machine.Show(part, question.Wanted), isLast ? Wait.Frame : piece.Say());
        // What belongs together is heard together, as far as it has come.
        if (part > 0 && !isLast)
            yield return Wait.For(ReadPlaced());
    }

    Story PowerUp(Question question)
    {
        Sounds.Syllable_Collider_CorrectAnswerChimeVersion1.Play();
        Sounds.Fantasy_MagicBurstFast.Play();
        machine.Work(seconds: 2);
        host.Play("cheer");
        yield return Wait.For(ReadPlaced());
        machine.ShowWhole(isOpen: true);
        machine.Write(question.Wanted.Text);
        Particles.Burst(ParticleKind.Stars, machine.Object.Position.AsVector2() + new Vector2(0, 4));
        yield return question.Wanted.Audio.PlayCurriculum().AsDelay();
        yield return Wait.Seconds(0.8f);
    }

    Story ReadPlaced()
    {
        foreach (var piece in placed.ToList())
            yield return piece.Say();
    }

    Story ClearAway()
    {
        DropPieces();
        var old = machine;
        yield return old.Stand(isThere: false).Then(old.Object.Destroy);
    }

    void DropPieces()
    {
        replaying?.Stop();
        placed.ForEach(piece => piece.FallAway());
        placed.Clear();
    }
}
