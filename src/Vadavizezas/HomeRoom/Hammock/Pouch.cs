/*
 * Builds a single pouch and shows its number and colours. PutIn makes the inside, the slot for the
 * bot, the pocket and an empty number text. HandlePouchOnCollection plays the filling,
 * HandleLastBotHighlight blinks, and FadeOutBotColor tints back to the initial colours. The filled
 * colour depends on IsPuzzleBot, so that mark must be set before the pouch is coloured.
 */
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look.Screens;
using static Corvanta.Dovodizudud.Hammock.HammockAudioHandler;

namespace Corvanta.Dovodizudud.Hammock;

/// <summary>One numbered pocket of the hammock, which changes its colour when a bot fills it.</summary>
public sealed partial class Pouch : Component
{
    const float FigureSize = 0.72f;
    const int Blinks = 3;

    public required SpriteRenderer Body { get; init; }
    public required TextRenderer Text { get; init; }
    public required StageObject BotSlot { get; init; }

    public bool IsPuzzleBot { get; private set; }

    public static Pouch PutIn(StageObject parent, Vector2 at)
    {
        var root = parent.PutSprite("Pouch", HammockParts.Inside, at, -1).Object;
        // The slot starts sunk, so a bot put into it stays down until a move raises it.
        var slot = new StageObject("Bot slot", root)
        {
            LocalPosition = new(0, Sunk, 0),
            LocalScale = new(FigureSize, FigureSize, 1),
        };
        return root.Add(
            new Pouch
            {
                BotSlot = slot,
                Body = root.PutSprite("Body", HammockParts.Pocket, default, 1),
                Text = root.Put("Number", new TextRenderer("", 0.7f) { Order = 1 }, new(0, -0.46f)),
            }
        );
    }

    /// <summary>The spoken number and its sound; beyond ten, those of one.</summary>
    public static (Clips Word, Clips Sound) GetNumberClip(int number)
    {
        // Seven gives step 6, the sixth clip after Number1; 1, 0 and 11 give step 0. This relies
        // on both runs of clips standing in number order without gaps.
        var step = number is >= 2 and <= 10 ? number - 1 : 0;
        return (Clips.Number1 + step, Clips.SFX_Number1 + step);
    }

    /// <summary>
    /// Nothing in this class takes the mark back, not even fading the colours out.
    /// </summary>
    public void SetAsPuzzleBot() => IsPuzzleBot = true;

    /// <summary>Its colours when it is filled, at once.</summary>
    public void SetColor(VariableSettings settings) =>
        (Body.Colour, Text.Colour) = (Filled(settings), settings.FinalNumberColor);

    /// <summary>
    /// Both tints take half a second and make up one beat, so a caller can wait for the two
    /// together.
    /// </summary>
    public Beat FadeOutBotColor(VariableSettings settings) =>
        Body.TintTo(settings.InitialSpriteColor, 0.5f).With(Text.TintTo(settings.InitialNumberColor, 0.5f));

    public Beat NumberScale(VariableSettings settings)
    {
        Clips.NumberScale.Play();
        // The number ends at the scale it had before, so the swelling leaves no trace.
        return Text.ScaleTo(settings.waveNumberScale, settings.waveNumberScaleDuration).ThereAndBack();
    }

    /// <summary>
    /// The total picks the spoken word, while the event reached decides only whether this is the
    /// last pouch, which brings an extra sound and other particles.
    /// </summary>
    public Story HandlePouchOnCollection(
        VariableSettings settings,
        HammockBotsCollectedEventStack.Events reached,
        int total
    )
    {
        var isLast = reached == HammockBotsCollectedEventStack.Events.AllCollected;
        Clips.PouchCollected.Play();
        if (isLast)
            Clips.NumberFinal.Play();
        Particles.Burst(isLast ? settings.Sparkles : settings.magicParticle, Body.Bounds.Centre);
        Clips.NumberAppear.Play();
        GetNumberClip(total).Word.Play();
        // Not waited for: the pocket changes colour while the number grows. With the default times
        // the number takes 0.3 seconds to grow and 0.3 to settle, so the story lasts about 0.6.
        Body.TintTo(Filled(settings), settings.FinalSpriteColorTime);
        yield return Number(Rgba.White, settings.FinalNumberScale, settings.FinalNumberScaleTime);
        yield return Number(settings.FinalNumberColor, 1, settings.FinalNumberScaleTime);
    }

    public Story HandleLastBotHighlight(VariableSettings settings)
    {
        // The colour is taken once, before the first blink, so each blink returns to the same one,
        // lilac for a filled puzzle pouch by default. Three blinks of two steps at 0.3 seconds
        // take about 1.8 seconds.
        var (before, seconds) = (Body.Colour, settings.FinalNumberHighlightTime);
        for (var blink = 0; blink < Blinks; blink++)
        {
            Clips.PouchBlink.Play();
            yield return Number(Rgba.White, settings.FinalNumberScale, seconds)
                .With(Body.TintTo(settings.FinalSpriteColor, seconds));
            yield return Number(settings.InitialNumberColor, 1, seconds).With(Body.TintTo(before, seconds));
        }
    }

    Rgba Filled(VariableSettings settings) => IsPuzzleBot ? settings.FinalSpriteColorPuzzle : settings.FinalSpriteColor;

    /// <summary>
    /// Colour and size change together over the same time, so waiting for the result waits for
    /// both.
    /// </summary>
    Sequence Number(Rgba colour, float size, float seconds) =>
        Text.TintTo(colour, seconds).With(Text.ScaleTo(size, seconds));
}
