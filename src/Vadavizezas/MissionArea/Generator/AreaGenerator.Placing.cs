/*
 * Stands the pieces in two rows from left to right and fills what is left with bits, rafts and
 * tufts. PlacePieces takes a piece from Next, measures it with Make and moves it by FirstFreeX
 * until the right end is reached; PlaceByHand takes each x from the recipe instead. FindOpenSpots
 * and PlaceBits then read the finished list. The dice are shared with the rest of the generator,
 * so one throw more or less changes all that is drawn after it from the same seed.
 */
using Corvanta.Look.Areas;

namespace Corvanta.MissionArea;

// Where things stand. Pieces of the two rows may overlap, but none reaches over the place where another's bot looks out.
public sealed partial class AreaGenerator
{
    const float ScreenWidth = Screen.Width / Screen.PixelsPerUnit;
    /// <summary>
    /// Each row stands this much nearer than the one behind it: row 3 lies at z -0.03.
    /// </summary>
    const float RowDepth = 0.01f;
    const float MostOverlap = 1;

    // Half the width of what stays free.
    const float NookRoom = 0.75f;
    const float DoorRoom = 2.2f;
    const float SpotRoom = 0.9f;
    const float StopRoom = 1.5f;

    // So far from an end no piece stands: the corners of the screen belong to the buttons.
    const float EndRoom = 2.5f;

    /// <summary>
    /// LoopSize is half the area's width, so an area from -30 to 30 with screens 20 wide counts as
    /// 3 screens.
    /// </summary>
    float DoorX => AreaLoader.DoorX((int)MathF.Round(2 * LoopSize / ScreenWidth), ScreenWidth);

    /// <summary>
    /// Neither list may be empty, as each piece needs an element and a tint. The tint is drawn once
    /// per element and stays the same when the piece comes again; its scale is drawn anew.
    /// </summary>
    List<Placed> PlacePieces(List<ElementsData> elements, List<Rgba> colours)
    {
        var globalScale = generatorData.elementsSizeRange.RandomValue(dice);
        var tints = elements.ToDictionary(each => each, _ => colours[dice.Next(colours.Count)]);
        var placed = new List<Placed>();
        while (true)
        {
            var element = Next(elements, placed);
            var scale = globalScale * element.scaleFactor.RandomValue(dice);
            var piece = Make(element, scale, tints[element], element.MayBeMirrored && dice.Next(2) == 0);
            piece = piece.Shifted(FirstFreeX(piece, placed) + generatorData.frequencyMidground.RandomValue(dice));
            // A piece that reaches into the door's strip moves to its right edge. With the door at
            // 0, a piece from -3 to -1 ends up from 2.2 to 4.2.
            if (piece.Right > DoorX - DoorRoom && piece.Left < DoorX + DoorRoom)
                piece = piece.Shifted(DoorX + DoorRoom - piece.Left);
            if (piece.Right > LoopSize - EndRoom)
                return placed;
            placed.Add(piece);
        }
    }

    /// <summary>
    /// Only the making of the elements runs in parallel, and no dice are thrown. Door and ends are
    /// not checked here: the recipe's x holds.
    /// </summary>
    List<Placed> PlaceByHand() =>
        [
            .. recipe
                .Places.AsParallel()
                .AsOrdered()
                .Select(place => (place.X, Element: new ElementsData(place.Piece, place.Theme, recipe.Ground, isNight)))
                .ToList()
                .Select(place => Make(place.Element, 1, Rgba.White, isMirrored: false).Shifted(place.X)),
        ];

    /// <summary>One of those that have waited longest, and mostly from the other row.</summary>
    ElementsData Next(List<ElementsData> elements, List<Placed> placed)
    {
        // The rows of the last few pieces. Only if both occur among them may the next piece stay
        // in the same row, and then one time in three.
        var run = placed.TakeLast(generatorData.limitRepetition).Select(each => each.IsNear).ToList();
        var mayStay = run.Distinct().Count() > 1 && dice.Next(3) == 0;
        // The last half of the list's length is barred: of 7 different pieces the last 3 wait,
        // which leaves 4.
        var fresh = elements.FindAll(each =>
            placed.TakeLast(elements.Count / 2).All(last => last.Element.Piece != each.Sheet)
        );
        var across = fresh.FindAll(each => mayStay || run.Count == 0 || each.IsNear != run[^1]);
        // A piece not yet placed scores from -1 to 3, one last placed at index 10 from 10 to 14.
        // The throw thus only mixes pieces of similar age.
        return (across.Count > 0 ? across : fresh).MinBy(each =>
            placed.FindLastIndex(last => last.Element.Piece == each.Sheet) + dice.Next(5)
        )!;
    }

    Placed Make(ElementsData element, float scale, Rgba tint, bool isMirrored)
    {
        var sheet = element.Sheet;
        var across = (isMirrored ? -scale : scale) / Screen.PixelsPerUnit;
        // Mirroring swaps the edges: from -100 to 200 pixels at -0.01 gives 1 and -2, hence Min
        // and Max below.
        var (one, other) = (sheet.Size.Left * across, sheet.Size.Right * across);
        var saved = Element(
            sheet.Surprise[0],
            0,
            MidYValues[element.Row - 1] + element.Rise,
            -RowDepth * element.Row
        ) with
        {
            Piece = sheet,
            Scale = new Vector3(MathF.CopySign(scale, across), scale, 1),
            Color = tint,
            ObjectTag = element.ObjectTag,
            RevealTag = element.RevealTag,
        };
        return new Placed(
            saved,
            element.IsNear,
            MathF.Min(one, other),
            MathF.Max(one, other),
            sheet.Place.Peek.X * across
        );
    }

    /// <summary>
    /// Gives a shift, not a position. Say the piece before ends at 5 with its nook at 4, and the
    /// new one has its left edge at -1 and its nook at 0. In the same row it moves by 6 and starts
    /// at 5; in the other by 5.75 and starts at 4.75, its nook just 0.75 clear of the edge. The
    /// first piece starts EndRoom from the left end.
    /// </summary>
    float FirstFreeX(Placed piece, List<Placed> placed) =>
        placed
            .TakeLast(3)
            .Select(before =>
                piece.IsNear == before.IsNear
                    ? MathF.Max(before.Right, before.Nook + NookRoom) - MathF.Min(piece.Left, piece.Nook - NookRoom)
                    : MathF.Max(
                        MathF.Max(before.Right - MostOverlap, before.Nook + NookRoom) - piece.Left,
                        before.Right + NookRoom - piece.Nook
                    )
            )
            .Append(EndRoom - LoopSize - piece.Left)
            .Max();

    /// <summary>In the gaps of the near row.</summary>
    List<Vector2> FindOpenSpots(List<Placed> pieces)
    {
        var y = MidYValues[3];
        // Gaps are read in list order, so a recipe laid out by hand has to name its near pieces
        // from left to right.
        var near = pieces.FindAll(piece => piece.IsNear);
        var starts = near.Select(piece => piece.Right).Prepend(1 - LoopSize);
        var ends = near.Select(piece => piece.Left).Append(LoopSize - 1);
        return
        [
            .. starts
                .Zip(ends, (left, right) => (From: left, To: right))
                .SelectMany(gap => Spread(gap.From, gap.To))
                .Where(x => MathF.Abs(x - DoorX) > DoorRoom)
                .Select(x => new Vector2(x, y)),
        ];

        static IEnumerable<float> Spread(float from, float to)
        {
            // A gap of 1.5 gets no spot, one of 3 a single spot in its middle, and one of 8 two
            // spots, 2 from either end.
            var count = to - from < 2 * SpotRoom ? 0 : Math.Max(1, (int)((to - from) / (4 * SpotRoom)));
            return Enumerable.Range(0, count).Select(i => float.Lerp(from, to, (i + 0.5f) / count));
        }
    }

    IEnumerable<SavedElementData> PlaceBits(LandscapeSheet landscape, List<Placed> pieces)
    {
        var isHarbour = recipe.Ground == Harbour.World;
        var far = isHarbour ? CalculateBackY() : MidYValues[0] + 0.15f;
        foreach (var spot in isHarbour ? FindOpenSpots(pieces) : [])
            yield return Element(landscape.Raft, spot.X, spot.Y, 1);
        foreach (var x in Along(generatorData.frequencyBackground))
            if (MathF.Abs(x - DoorX) > DoorRoom && !pieces.Exists(piece => !piece.IsNear && piece.Covers(x)))
                yield return AnyOf(landscape.TallBits, x, far);
        // In a harbour the bits lie at the far edge, where pieces of the far row would cover them;
        // elsewhere they lie in front, and the near row counts.
        foreach (var x in Along(generatorData.frequencyBits))
            if (
                !pieces.Exists(piece => piece.IsNear != isHarbour && piece.Covers(x))
                && !recipe.Stops.Any(stop => MathF.Abs(x - stop) < StopRoom)
            )
                yield return AnyOf(
                    landscape.Bits,
                    x,
                    isHarbour ? far : float.Lerp(MidYValues[2], MidYValues[4], 0.8f * dice.NextSingle())
                );

        SavedElementData AnyOf(IReadOnlyList<Sprite> bits, float x, float y) =>
            Element(bits[dice.Next(bits.Count)], x, y, 1 + y * RowDepth);
    }

    List<SavedElementData> PlaceTufts(Sprite tuft, Rgba tint) =>
        [
            .. Along(generatorData.frequencyBottomForeground)
                .Select(x =>
                    Element(tuft, x, -Camera.UsualSize - 0.35f, -1) with
                    {
                        Scale = new Vector3(new Vector2(new MinMax(0.42f, 0.5f).RandomValue(dice)), 1),
                        Color = tint,
                        FlipX = dice.Next(2) == 0,
                    }
                ),
        ];

    /// <summary>
    /// The spacing has to stay above zero, or this never ends. It is lazy: each spacing is thrown
    /// after the caller has dealt with the x before it.
    /// </summary>
    IEnumerable<float> Along(MinMax spacing)
    {
        for (var x = spacing.Min / 2 - LoopSize; x < LoopSize; x += spacing.RandomValue(dice))
            yield return x;
    }

    /// <param name="Nook">The x at which its bot looks out.</param>
    sealed record Placed(SavedElementData Element, bool IsNear, float Left, float Right, float Nook)
    {
        public Placed Shifted(float x) => new(Element.Shifted(x), IsNear, Left + x, Right + x, Nook + x);

        public bool Covers(float x) => x > Left && x < Right;
    }
}
