using Corvanta.Zadarid.Passport;

namespace Corvanta.Zadarid.MiniMission;

/// <summary>The friend's map lies there in pieces. Put together, it stays so.</summary>
[Scene("MissionAustraliaGame", "Australia")]
[Scene("MissionCanadaGame", "Canada")]
[Scene("MissionBrazilGame", "Brazil")]
[Scene("MissionUKGame", "UK")]
[HQ.NeedsTraveller]
public sealed class MissionGame(string worldName) : PlayedGame(null)
{
    static readonly SoundTable lines = SoundTable.Named("PellixFinchDialogue.NAME");
    static readonly SoundTable sounds = SoundTable.Named("VodoSFX.NAME");

    static readonly Vector2 board = Screen.Spot(1180, 590);
    static readonly SoundClip doesNotFit = SoundClip.At("Effects/drop-back.ogg");
    static readonly (float X, float Y)[] heap = [(190, 400), (450, 330), (470, 660), (200, 740), (420, 990)];

    readonly SoundSource voice = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly PaperCover cover = new(Colour.Teal);
    readonly List<(MapPiece Piece, DraggableSlot Place)> pieces = [];
    readonly SpriteRenderer frame = new(MapParts.Board);

    protected override Bookmark Bookmark { get; } = new DataSystem.MapMark();

    protected override IEnumerable<Asset> Needs => [PassportParts.Sheet, MapParts.Sheet, lines, sounds, doesNotFit];

    protected override WayOut CastHalf(Canvas buttons)
    {
        DataSystem.InitWorldData(worldName);
        Put("Cover", cover);
        Put("Volumes", new ChildsVolumes());
        Put("Music", HQ.HQRotationController.NewMusic());
        return BackToMission.PutOn(buttons, cover, Mission.Of(worldName));
    }

    protected override void Cast()
    {
        Put("Desk", new SpriteRenderer(PassportParts.Desk), Screen.Spot(0, 0));
        Put("Photo", new SpriteRenderer(MapParts.PhotoOf(worldName)), Screen.Spot(1782, 470)).Object.LocalAngle = -5;
        Put("Tape", new SpriteRenderer(MapParts.Tape), Screen.Spot(1776, 900));
        Put("Board", frame, board);
        Object.Add(voice);
        Object.Add(effects);
        foreach (var number in Enumerable.Range(0, MapParts.Count))
        {
            var place = Put(
                $"Place {number}",
                new DraggableSlot { SlotLayer = number },
                board + MapParts.PlaceOf(number)
            );
            place.Object.Add(new BoxCollider(1.8f, 1.8f));
            var isLaid = HasDone(PieceOf(number));
            var lies = isLaid ? place.Object.Position.AsVector2() : Screen.Spot(heap[number].X, heap[number].Y);
            var piece = Put(
                $"Piece {number}",
                new MapPiece(MapParts.PieceOf(worldName, number), () => LockIn(number), OnStrayed),
                lies
            );
            if (isLaid)
                piece.LieInPlace();
            pieces.Add((piece, place));
        }
    }

    protected override Story Play()
    {
        // Who was called away finds some of them in their places.
        var loose = pieces.FindAll(pair => !pair.Piece.Slotted);
        if (loose.Count == pieces.Count)
            yield return Wait.For(Say("MPMG_Intro1"));
        if (loose.Count > 0)
        {
            StartRoutine(Say("MPMG_Intro2"));
            loose.ForEach(pair => pair.Piece.DropOn(pair.Place));
            // Each piece that fits has help begin anew.
            for (var left = loose.Count; left > 0; left = loose.Count(pair => !pair.Piece.Slotted))
                yield return Ask(
                    Wait.Until(() => loose.Count(pair => !pair.Piece.Slotted) < left),
                    () => StartRoutine(Say("MPMG_Scaffolding1")),
                    ShowHand
                );
        }
        Complete();
        Particles.Burst(ParticleKind.Confetti, board);
        yield return Wait.For(Say("MPMG_Done1"));
        Finish();
    }

    protected override void OnCompleted() => DataSystem.SetGameCompleted(true);

    // For the piece that the child wants to lay, or the first that still lies on the heap.
    Beat ShowHand()
    {
        var (piece, place) = pieces
            .Where(pair => !pair.Piece.Slotted)
            .OrderByDescending(pair => pair.Piece.LastTouch)
            .FirstOrDefault();
        return piece == null ? Wait.Frame : Hand.Drag(piece, place.Object.Position.AsVector2());
    }

    // It shakes its head on its way home. Beside the board, it was only put down.
    void OnStrayed(MapPiece piece, Vector2 place)
    {
        if (!frame.Bounds.Contains(place))
            return;
        piece.PunchTurn(12, 0.6f, vibrato: 4);
        effects.Play(doesNotFit);
        Miss();
    }

    static string PieceOf(int place) => $"Piece {place}";

    void LockIn(int piece)
    {
        Note(PieceOf(piece));
        effects.Play(sounds["Vodo_InventoryLockIn"]);
        // The last one has a sentence of its own.
        if (lines.Find($"PellixFinch_Count{pieces.Count(pair => pair.Piece.Slotted)}") is { } number)
            voice.Play(number);
    }

    Story Say(string line)
    {
        yield return voice.Play(lines[$"PellixFinch_{line}"]);
    }
}

/// <summary>Back to the friend.</summary>
public sealed class BackToMission(Button button, Cover cover, Mission mission) : WayOut(button, cover)
{
    public static BackToMission PutOn(Canvas canvas, Cover cover, Mission mission) =>
        PutOn(canvas, button => new BackToMission(button, cover, mission));

    protected override Action GetReady() => () => Intermission.GoOnTo(mission.WorldScene);
}
