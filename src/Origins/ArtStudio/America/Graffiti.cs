using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>
/// A wall for spray cans. Who stays in one place makes the paint run. A stencil that lies on the wall lets only its own shape
/// through, until another tool is taken.
/// </summary>
sealed class Graffiti(Course course, int activity) : UniPaint(course, activity)
{
    const int FramesToRun = 26;
    const float DwellsWithin = 14;
    const float SecondsToFlyOff = 0.5f;
    const int JigglesBeforeItFalls = 3;

    readonly PaintCupboard paints = new();
    Drips? drips;
    Stencil? stencil;
    int stepsSinceStencil;
    int jiggles;
    bool isSprayed;

    Drips Running => drips ??= new(Lay);

    // A second colour is only proposed.
    public override bool IsComplete => HasEnoughTools;

    public override IReadOnlyList<Vector2> Example =>
        stencil == null
            ? base.Example
            :
            [
                .. new[] { (-50f, -40f), (50f, -10f), (-40f, 30f), (40f, 50f) }.Select(way =>
                    stencil.Place + new Vector2(way.Item1, way.Item2)
                ),
            ];

    public override Story ClearAway()
    {
        if (stencil == null)
            yield break;
        TakeStencilOff();
        yield return Wait.Seconds(SecondsToFlyOff);
    }

    // The paint runs away, but no further than to the ground. Then whatever it is on wakes up.
    public override Story PlayEndAnimation()
    {
        var downpour = new Downpour(Page);
        Sounds.Play("SPLASH");
        yield return Wait.For(downpour.Fall());
        Sounds.Play("SFX_Submenu_SlideUp");
        yield return Wait.For(downpour.Rise());
        Sounds.Play("USA_End");
        // The shoe stamps, the board rolls, the radio booms.
        _ = Activity switch
        {
            1 => Paper.JumpUp(0.35f, 2, hops: 5),
            2 => Paper.PunchTurn(5, 2.1f, vibrato: 5),
            3 => Paper.PunchScale(0.05f, 2.1f, vibrato: 12),
            _ => Paper.PunchScale(0.02f, 2.1f, vibrato: 12),
        };
        for (var flash = 0; flash < 6; flash++)
        {
            Particles.Burst(
                ParticleKind.Stars with
                {
                    Burst = 10,
                },
                Object.ToWorld(new(Chance.Range(-3f, 3f), Chance.Range(-3f, 3f), 0)).AsVector2()
            );
            yield return Wait.Seconds(0.35f);
        }
    }

    protected override void OnTaken(Tool tool)
    {
        if (tool.Mode is not (DrawModes.COLOR_PICKER or DrawModes.CUSTOM))
            TakeStencilOff();
    }

    // Fingers that spray at once are one step.
    protected override void Remember()
    {
        base.Remember();
        stepsSinceStencil++;
    }

    // A stencil goes before what was painted without it.
    protected override bool TakeBack()
    {
        if (stencil == null || stepsSinceStencil-- > 0)
            return base.TakeBack();
        TakeStencilOff();
        return true;
    }

    // Through the hole only; and what drips has to stop there, too.
    protected override void Lay(SKRect part, Action<SKCanvas> draw, bool isWet = false)
    {
        var hole = stencil?.Hole;
        isSprayed |= hole != null;
        Page.Paint(
            part,
            canvas =>
            {
                if (hole != null)
                    canvas.ClipPath(hole, SKClipOperation.Intersect, antialias: true);
                draw(canvas);
            },
            isWet
        );
    }

    // While a stencil lies there, only its hole can be painted.
    protected override SKPath? Ground => stencil?.Hole;

    protected override Stroke? Begin(Vector2 place)
    {
        if (stencil == null || !CanPaintAt(place) || stencil.Card.Contains(place.X, place.Y))
            return base.Begin(place);
        // One that has done its work is in the way.
        if (isSprayed || ++jiggles >= JigglesBeforeItFalls)
        {
            TakeStencilOff();
            return base.Begin(place);
        }
        Sounds.Play("SFX_StencilJiggle");
        stencil.Jiggle();
        return null;
    }

    protected override Stroke StrokeOf(Tool tool) =>
        tool.Mode switch
        {
            DrawModes.ERASER => new BrushStroke(new Eraser(46), Page.Paint),
            DrawModes.STENCILS => new Placing(this, tool),
            DrawModes.STICKER => Carry(
                paints.Get(tool.Name, Pot.Colour, colour => SkullTools.Sticker(tool.Name, colour)),
                Chance.Range(-14f, 14f)
            ),
            _ => new Spraying(
                this,
                Brush(paints.Get(tool.Name, Pot.Colour, colour => new Spray(colour, WidthOf(tool))), "SFX_SprayCan")
            ),
        };

    protected override void LateUpdate()
    {
        if (drips is not { AreRunning: true })
            return;
        drips.Step();
        if (!drips.AreRunning && !IsBusy)
            SaveData();
    }

    static float WidthOf(Tool tool) => tool.Name == "Fat" ? 58 : 27;

    void TakeStencilOff()
    {
        stencil?.FlyOff();
        (stencil, jiggles, isSprayed) = (null, 0, false);
    }

    /// <summary>The card hangs on the finger. Where it is let go it stays, and a can is at hand.</summary>
    sealed class Placing(Graffiti wall, Tool tool) : Stroke
    {
        readonly Stencil card = wall.Object.Put(tool.Name, new Stencil(tool));

        public override bool IsPlay => true;

        public override void MoveTo(Vector2 place) => card.MoveTo(wall.Page, place);

        public override void End(Vector2 place)
        {
            if (!Sketches.Contains(place))
            {
                card.FlyOff();
                return;
            }
            // Two fingers have brought one each.
            wall.TakeStencilOff();
            wall.Sounds.Play("SFX_StencilPlaced");
            wall.CountUse(withColour: false);
            wall.Take(wall.Tools.First(each => each.Mode == DrawModes.CUSTOM));
            (wall.stencil, wall.stepsSinceStencil) = (card, 0);
        }
    }

    sealed class Spraying(Graffiti wall, Stroke stroke) : Stroke
    {
        readonly string colour = wall.Pot.Colour;
        Vector2 finger;
        Vector2 dwelling;
        int frames;

        public override void MoveTo(Vector2 place)
        {
            finger = place;
            stroke.MoveTo(place);
        }

        public override void Rest()
        {
            stroke.Rest();
            if (Vector2.Distance(finger, dwelling) > DwellsWithin)
                (dwelling, frames) = (finger, 0);
            if (++frames % FramesToRun == 0)
                wall.Running.Begin(finger + new Vector2(Chance.Range(-16f, 16f), 10), colour);
        }

        public override void End(Vector2 place) => stroke.End(place);
    }
}
