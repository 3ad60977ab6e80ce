/*
 * Lets a child work mud on a board with brushes, a whole hand, or thrown lumps. StrokeOf turns the
 * tool into a stroke: the eraser and most tools give a plain brush, the hand a Pressing around
 * such a brush, and fist and splat a Throwing. These put their marks on the page through Lay, and
 * PlayEndAnimation finally opens eyes where enough mud lies.
 */
using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>Mud on a board: pulled, pressed, thrown, or walked through.</summary>
sealed class MudPaint(Course course, int activity) : UniPaint(course, activity)
{
    const int Splats = 6;

    readonly PaintCupboard paints = new();

    public required MudEyes Eyes { get; init; }

    // Whatever was made of it wakes up for a moment.
    public override Story PlayEndAnimation()
    {
        Sounds.Play("Und_End");
        Paper.ShakeTurn(2, 1.2f);
        // Starts the routines for all places at once; the wait below lasts 1.2 seconds even if no
        // place has enough mud.
        Routine[] looking = [.. MudEyes.PlacesIn(Page).Select((place, i) => StartRoutine(Eyes.Look(this, place, i)))];
        yield return Wait.All([Wait.Seconds(1.2f), .. looking]);
    }

    protected override Stroke StrokeOf(Tool tool)
    {
        // The eraser and the thrown tools return early, before a brush is made and its sound
        // looked up.
        if (tool.IsEraser)
            return new BrushStroke(new Eraser(48), Lay);
        if (tool.Name is "Fist" or "Splat")
            return new Throwing(this, tool);
        var brush = Brush(
            paints.Get(tool.Name, Pot.Colour, colour => MudTools.Brush(tool.Name, colour)),
            MudTools.Sounds[tool.Name]
        );
        return tool.Name == "Hand" ? new Pressing(this, brush) : brush;
    }

    /// <summary>
    /// The number is part of the key, so the different lumps of one tool are kept apart.
    /// </summary>
    SKImage LumpOf(Tool tool, int number = 0) =>
        paints.Get($"{tool.Name} {number}", Pot.Colour, colour => MudTools.Lump(tool.Name, colour, number));

    /// <summary>The whole hand leaves its print; pulled along, its fingers leave furrows.</summary>
    sealed class Pressing(MudPaint board, Stroke fingers) : Stroke
    {
        /// <summary>
        /// Within this distance of the first touch, a trembling finger leaves just the one print.
        /// </summary>
        const float Still = 30;

        readonly SKImage print = board.LumpOf(board.Tool);
        Vector2? start;
        bool isPulled;

        public override void MoveTo(Vector2 place)
        {
            if (start is not { } first)
            {
                start = place;
                board.Sounds.Play("FIST");
                Press(place);
                return;
            }
            if (!isPulled && Vector2.Distance(first, place) < Still)
                return;
            if (!isPulled)
            {
                isPulled = true;
                // The brush begins at the first touch, not where the pull was noticed, so the
                // furrows have no gap. Pressing the print once more covers their beginning.
                fingers.MoveTo(first);
                fingers.Rest();
                // The furrows come out from under it.
                Press(first);
            }
            fingers.MoveTo(place);
        }

        public override void Rest()
        {
            // Until the hand is pulled, the brush has not begun and has nothing to rest from.
            if (isPulled)
                fingers.Rest();
        }

        public override void End(Vector2 place) => fingers.End(place);

        void Press(Vector2 place) => Sticking.Press(print, 0, place, board.Lay);
    }

    /// <summary>It lands under the finger at once, and again wherever the finger goes on to.</summary>
    sealed class Throwing(MudPaint board, Tool tool) : Stroke
    {
        const float Apart = 130;

        Vector2? last;

        public override void MoveTo(Vector2 place)
        {
            // Measured from the last landing, not from the last move, so even a slow pull throws
            // again after 130.
            if (last is { } before && Vector2.Distance(before, place) < Apart)
                return;
            last = place;
            board.Sounds.Play(tool.Name == "Fist" ? "FIST" : "SPLAT");
            board.CountUse(withColour: true);
            var lump = board.LumpOf(tool, Chance.Range(0, Splats));
            // A fist stays nearly upright, while a splat may land at any angle.
            var turn = tool.Name == "Fist" ? Chance.Range(-20f, 20f) : Chance.Range(0f, 360f);
            Sticking.Press(lump, turn, place, board.Lay);
            Land(lump, turn, place);
        }

        // It is on the board already; what flies there is only to be seen.
        void Land(SKImage lump, float turn, Vector2 place)
        {
            const float Near = 1.7f;
            // Same lump, turn and place as the print, so when the copy has shrunk from 1.7 to 1 it
            // covers the print exactly and can vanish unnoticed.
            var flying = Lifted.From(board.Page, lump, turn);
            flying.MoveTo(board.Page, place);
            flying.Object.LocalScale = new Vector3(Near, Near, 1);
            flying.ScaleTo(1, 0.14f).Eased(Ease.InSine).Then(flying.Object.Destroy);
        }
    }
}
