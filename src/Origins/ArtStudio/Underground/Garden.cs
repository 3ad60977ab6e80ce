/*
 * Lets stamped plants and animals move for a moment when they are planted, tapped or picked by
 * Stir. These ways all lead to Wake, which starts Live: it swaps the stamped picture for a lifted
 * copy, moves that through MoveOf, and then puts the stamped one back. The set of awake pieces is
 * shared by them: it stops a second start, answers IsStill, and holds ClearAway until the last has
 * settled.
 */
namespace Corvanta.ArtApp;

/// <summary>A garden in which everything lives: what is planted, and whatever is tapped again, moves and is heard.</summary>
sealed class Garden(Course course, int activity, Stamps stamps) : DotPaint(course, activity, stamps)
{
    const float Seconds = 1.3f;

    // Of its size: beside its middle, something else can still be planted.
    const float Reach = 0.55f;

    // From the middle of a plant to the ground it stands on.
    const float Foot = 0.85f;

    readonly HashSet<DotsData> awake = [];

    /// <summary>
    /// Tries places on a spiral from the middle outwards, 50 * sqrt(i) away: 0, 50, about 71, up to
    /// about 384. The first one without a piece is taken, or the middle if none is free.
    /// </summary>
    public override IReadOnlyList<Vector2> Example =>
        [
            Enumerable
                .Range(0, 60)
                .Select(i =>
                {
                    var (sin, cos) = MathF.SinCos(i * 2.4f);
                    return new Vector2(Sketches.Side / 2f) + new Vector2(cos, sin) * (50 * MathF.Sqrt(i));
                })
                .FirstOrDefault(spot => PieceAt(spot) == null, new Vector2(Sketches.Side / 2f)),
        ];

    public override Story ClearAway()
    {
        yield return Wait.While(() => awake.Count > 0);
    }

    /// <summary>
    /// An empty garden has nothing to pick from, so it only answers false.
    /// </summary>
    public override bool Stir()
    {
        if (Pieces.Count > 0)
            Wake(Chance.Pick(Pieces));
        return Pieces.Count > 0;
    }

    protected override Stroke? Begin(Vector2 place) =>
        !Tool.IsEraser && PieceAt(place) is { } piece ? new Waking(this, piece) : base.Begin(place);

    protected override bool IsStill(DotsData piece) => !awake.Contains(piece);

    protected override void Add(DotsData piece, bool withColour = true)
    {
        base.Add(piece, withColour);
        Wake(piece);
    }

    /// <summary>
    /// Where pieces overlap, the last in the list is found. With a radius of 100, a touch counts
    /// within 55 of the middle.
    /// </summary>
    DotsData? PieceAt(Vector2 place) =>
        Pieces.LastOrDefault(piece => Vector2.Distance(Stamps.PixelOf(piece), place) < Stamps.RadiusOf(piece) * Reach);

    void Wake(DotsData piece)
    {
        // Add is false for a piece that is already awake, so tapping it again starts no second
        // routine.
        if (awake.Add(piece))
            StartRoutine(Live(piece));
    }

    Story Live(DotsData piece)
    {
        // Wake has already put the piece into awake, so IsStill is false for it during this
        // repaint.
        Repaint(Stamps.PartOf(piece));
        var body = Lifted.From(Page, Stamps.ImageOf(Stamps.Find(piece.ridavID)!, piece.col.Html), -piece.rot.z);
        body.MoveTo(Page, Stamps.PixelOf(piece));
        var home = body.Object.LocalPosition;
        var moving = Tween.Over(body, Seconds, Move);
        // It may be taken back meanwhile, or erased.
        yield return Wait.Any(moving, Wait.While(() => Pieces.Contains(piece)));
        // Move writes to the body, so the tween has to stop before the body is destroyed; it may
        // still be running if the piece was taken away.
        moving.Kill();
        body.Object.Destroy();
        // Must come before the repaint, so that the piece counts as still again.
        awake.Remove(piece);
        Repaint(Stamps.PartOf(piece));
        if (!IsBusy && !IsClosed)
            SaveData();

        void Move(float share)
        {
            var (way, turn, size) = MoveOf(piece.ridavID, share);
            body.Object.LocalPosition = home + new Vector3(way, 0);
            body.Object.LocalAngle = piece.rot.z + turn;
            body.Object.LocalScale = new Vector3(size, 1);
        }
    }

    // Each ends as it began.
    static (Vector2 Way, float Turn, Vector2 Size) MoveOf(string name, float share)
    {
        var round = share * MathF.Tau;
        // Three swings to and fro that fade to nothing. At a share of 1/12 the sine is 1 and swing
        // about 0.92, which turns a bloom by nearly 15 degrees.
        var swing = MathF.Sin(3 * round) * (1 - share);
        switch (name)
        {
            case "Beetle":
                // Once around, head first.
                var (sin, cos) = MathF.SinCos(round);
                return (0.7f * new Vector2(1 - cos, sin), -360 * share + 6 * MathF.Sin(9 * round), Vector2.One);
            case "Worm":
                // Four pulls in all; at the peak of each the worm is 0.7 as wide and 1.25 as high.
                var pull = MathF.Abs(MathF.Sin(2 * round));
                return (new(0, 0.08f * pull), 8 * swing, new(1 - 0.3f * pull, 1 + 0.25f * pull));
            case "Rock":
                return (new(0.2f * swing, 0), -24 * swing, Vector2.One);
            case "Puddle":
                return (default, 0, new(1 + 0.16f * swing, 1 - 0.16f * swing));
            default:
                var turn = 16 * swing;
                // Turning about the middle would drag the foot along. This shift cancels that, so
                // the point 0.85 below the middle stays in place.
                var (lean, rise) = MathF.SinCos(turn * MathF.PI / 180);
                return (Foot * new Vector2(-lean, rise - 1), turn, Vector2.One);
        }
    }

    sealed class Waking(Garden garden, DotsData piece) : Stroke
    {
        bool isAwake;

        public override bool IsPlay => true;

        public override void MoveTo(Vector2 place)
        {
            // A stroke may move many times, but the sound and the waking come only with its first
            // move.
            if (!isAwake)
            {
                garden.Sounds.Play(GardenPieces.Sounds[piece.ridavID]);
                garden.Wake(piece);
            }
            isAwake = true;
        }
    }
}
