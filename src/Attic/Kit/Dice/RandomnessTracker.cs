/*
 * Shows the generator's two numbers in a text that follows them frame by frame. InitializeTracker
 * builds the objects from the canvas down to the text and adds the component last, because its
 * constructor needs that text. From then on Update compares the numbers with those last shown.
 */
namespace Corvanta;

/// <summary>For developers: the seed and the count of the <see cref="RandomGenerator"/>, at the edge of the screen.</summary>
public sealed class RandomnessTracker(TextRenderer text) : Component
{
    (int Seed, int Tick)? shown;

    public TextRenderer Text => text;

    /// <summary>Puts it up for good.</summary>
    public static RandomnessTracker InitializeTracker()
    {
        var root = new StageObject("Randomness Tracker");
        root.Survive();
        root.Add(new Canvas { Order = 1 });
        var slip = new StageObject("Background", root);
        slip.Add(new Panel(100, 35.5656f) { Anchor = Anchor.Right });
        slip.Add(new Image { Catches = false });
        var label = new StageObject("Text", slip);
        label.Add(Panel.Whole());
        var text = label.Add(
            new TextRenderer("", 30)
            {
                AutoSize = (14, 30),
                Wraps = false,
                Colour = Rgba.Black,
            }
        );
        return root.Add(new RandomnessTracker(text));
    }

    protected override void Update()
    {
        // The last pair is null before the first frame, so the first comparison differs even from
        // a seed and tick of 0, and the text gets written. Later frames without a change build no
        // string.
        var now = (RandomGenerator.Seed, RandomGenerator.RandomTick);
        if (now != shown)
            text.Text = $"{now.Seed} | {now.RandomTick}";
        shown = now;
    }
}
