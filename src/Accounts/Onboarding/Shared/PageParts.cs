namespace Corvanta.Accounts;

/// <summary>The paper that stands on a family's pages. It is in <see cref="FormScenery.Sheet"/>.</summary>
public static class PageParts
{
    extension(IPlaced page)
    {
        /// <summary>Scenery whose pivot is the screen's upper left. Nothing behind it can be touched.</summary>
        public Image PutScenery(Sprite scenery) => page.Object.Put(scenery.Name, new Image(scenery), Canvas.Spot(0, 0));

        /// <summary>A board on two threads, whose controls the tab key visits in one go.</summary>
        public Panel PutBoard(Vector2 size, Vector2 at)
        {
            var board = page.Put("Board", new Panel(size.X, size.Y), new ReadTogether(), at).Panel();
            foreach (var side in (float[])[-1, 1])
                board.PutPicture("Thread", FormScenery.Thread, at: new(side * size.X * .36f, size.Y / 2 - 10));
            board.Put("Wood", Panel.Whole(), new Image(FormScenery.Board));
            return board;
        }

        /// <summary>One line on a cream plate.</summary>
        public void PutHeading(string text, Vector2 at)
        {
            var plate = page.PutPicture("Heading", FormScenery.Plate, new Panel(0, 120), at);
            plate.Panel().Size = new Vector2(plate.PutLabel(text, size: 54).Width + 130, 120);
        }

        /// <summary>Words that wrap and shrink to stay within a size.</summary>
        public TextRenderer PutText(string text, Vector2 size, Vector2 at = default, float letters = 40) =>
            page.Put(
                "Text",
                new Panel(size.X, size.Y),
                new TextRenderer(text, letters)
                {
                    Colour = Colour.Ink,
                    AutoSize = (28, letters),
                    Wraps = true,
                    HasTags = false,
                },
                at
            );

        /// <summary>The way back, which the escape key takes too.</summary>
        public Button PutBackButton(Vector2 at, Action back)
        {
            var button = page.PutRoundButton(Sign.Back, at, Colour.Plum, radius: 60);
            (button.Object.Name, button.TakesEscape) = ("Back", true);
            button.Clicked.Add(back);
            return button;
        }

        /// <summary>Puppets are measured in units, pages in pixels.</summary>
        public Actor PutActor(Puppet puppet, Vector2 at, float size = 1)
        {
            var actor = page.Object.Put(puppet.Name, new Actor(puppet), at);
            actor.Object.LocalScale = new Vector3(new Vector2(size * Screen.PixelsPerUnit), 1);
            return actor;
        }
    }

    /// <summary>Folds up from nothing, unless it is there already.</summary>
    public static void PopUp(this IPlaced thing)
    {
        if (thing.Object.IsOn)
            return;
        (thing.Object.IsOn, thing.Object.LocalScale) = (true, new Vector3(1, .2f, 1));
        thing.ScaleTo(1, .3f).Eased(Ease.OutBack);
    }
}
