/*
 * Covers what is done to a group of pictures and words on stage: layering around a dark
 * background, laying out copies, splitting text into letters, fading, greying and highlighting.
 * The constructor builds one group for all of this, a half-transparent red picture at order 0 and
 * a word at order 1. Tests change that group and then check that colour, order and scale come back
 * to these first values.
 */
using static Corvanta.SpriteLayoutTool;

namespace Corvanta.Vadavizezas.Tests;

public sealed class StagingTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly StageObject group;
    readonly SpriteRenderer picture;
    readonly TextRenderer word;

    public StagingTests()
    {
        show.Write("Game", () => new StageObject("Gate").Add(new InputController()));
        show.Open("Game");
        group = new StageObject("Group");
        picture = group.Put(
            "Picture",
            new SpriteRenderer(Sprite.Of(new Texture(64, 32))) { Colour = new(1, 0, 0, 0.5f) }
        );
        word = group.Put("Word", new TextRenderer("a-g", 2) { Order = 1, Level = Level.Midline });
    }

    public void Dispose() => show.Dispose();

    /// <summary>
    /// The group moves as a block and keeps the step of one between picture and word: a dark at 4
    /// puts them at 5 and 6, a dark at 0 at 2 and 3.
    /// </summary>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(4, 5)]
    public void A_group_goes_in_front_of_the_dark_and_back_in_its_own_order(int darkOrder, int expected)
    {
        var dark = new StageObject("Dark").Add(new DarkBackground(darkOrder));
        var layers = group.Add(new LayerHandler());
        layers.LayerInFront(dark.Sprite);
        Assert.Equal((expected, expected + 1), (picture.Order, word.Order));
        layers.LayerBehind(dark.Sprite);
        Assert.Equal((0, 1), (picture.Order, word.Order));
    }

    [Fact]
    public void The_dark_calls_back_when_it_is_there_and_the_last_word_in_a_frame_counts()
    {
        var dark = new StageObject("Dark").Add(new DarkBackground());
        float? alpha = null;
        dark.ShowDarkBackground(() => alpha = dark.Sprite.Colour.A);
        show.Play(1);
        // The alpha is read inside the callback, so this shows both that it came and that the dark
        // was already dense by then.
        Assert.InRange(alpha!.Value, 0.6f, 0.8f);

        dark.ShowDarkBackground();
        dark.HideDarkBackground();
        show.Play(2);
        Assert.False(dark.Sprite.IsInView);

        // A dark whose object is off cannot play its fade. The request leaves one warning and
        // drops the callback.
        dark.Object.IsOn = false;
        dark.ShowDarkBackground(() => Assert.Fail("It called back."));
        show.Play(1);
        Assert.Single(show.Take(Severity.Warning));
    }

    /// <summary>
    /// A row of 4 starts at -4/2 = -2. The circle begins at the left and goes on by way of the
    /// bottom. The 2 by 2 grid fills column by column from the top and has only four places, so a
    /// fifth copy is not among those found. Six in a stack make rows of 3, 2 and 1, with 0.4
    /// between neighbours and 0.2 between rows.
    /// </summary>
    [Theory]
    [InlineData(SpriteLayouts.Horizontal, 4, "-2,0 -1,0 0,0 1,0")]
    [InlineData(SpriteLayouts.DiagonalReversed, 3, "-1,1 0,0 1,-1")]
    [InlineData(SpriteLayouts.Circle, 4, "-1,0 0,-1 1,0 0,1")]
    [InlineData(SpriteLayouts.Grid, 5, "-1,1 -1,0 0,1 0,0")]
    [InlineData(SpriteLayouts.GridReversed, 3, "1,1 1,0 0,1")]
    [InlineData(SpriteLayouts.Stack, 1, "0,0")]
    [InlineData(SpriteLayouts.Stack, 6, "-0.4,0 0,0 -0.2,0.2 0.4,0 0.2,0.2 0,0.4")]
    public void Copies_are_laid_out(SpriteLayouts layout, int amount, string places)
    {
        var tool = group.Add(new SpriteLayoutTool { SpriteLayoutSize = new(100), GridSize = (2, 2) });
        var copies = tool.GenerateLayoutSprites(picture.Sprite, amount, layout, SizeProgressions.Constant);
        var found = copies.Where(copy => !copy.IsDestroyed).Select(copy => copy.Bounds.Centre);
        // Adding 0 turns a negative zero into a plain one, which would otherwise be written "-0"
        // and fail the comparison.
        Assert.Equal(
            places,
            string.Join(' ', found.Select(at => $"{MathF.Round(at.X, 2) + 0},{MathF.Round(at.Y, 2) + 0}"))
        );
    }

    [Fact]
    public void Split_letters_stand_exactly_where_they_were_drawn()
    {
        (group.Position, group.LocalScale, word.Object.LocalPosition) = (new(3, 1, 0), new(2), new(1, 1, 0));
        // Group and word are shifted, and the group is scaled by 2, so letters placed without the
        // whole transform would miss their ink.
        var splitter = word.Object.Add(new TextSplitter());
        var stale = splitter.SplitText("old")[0];
        // A new split destroys the letters of the one before.
        splitter.SplitText("a-g");
        Assert.True(stale.IsDestroyed);
        for (var i = 0; i < 3; i++)
        {
            var ink = word.Characters[i].Ink.Transformed(word.Object.LocalToPlane);
            Assert.Equal(0, Vector2.Distance(ink.Centre, splitter[i].Bounds.Centre), 3);
        }
    }

    [Fact]
    public void A_fade_that_is_turned_round_again_and_again_ends_at_the_first_alpha_even_in_a_pause()
    {
        var fader = group.Add(new ContentFader { IgnoredText = { word } });
        // Nothing has been faded, so there is nothing to bring back and the callback must not run.
        fader.FadeIn(() => Assert.Fail("It was not faded."));
        // The game clock stands still from here on, but fades have to go on.
        Clock.Scale = 0;
        for (var turn = 0; turn < 3; turn++)
        {
            fader.FadeOutWait(2);
            show.Play(1);
            // Halfway through two seconds the first alpha of 0.5 is down to 0.25. It is so in
            // every turn, although the fade in before it was broken off after 0.2 seconds, so the
            // alpha of that moment must not become the new measure. The ignored word stays at 1.
            Assert.Equal((0.25f, 1), (MathF.Round(picture.Colour.A, 2), word.Colour.A));
            fader.FadeInWait(0.5f);
            show.Play(0.2f);
        }
        show.Play(2);
        Assert.Equal((0.5f, false), (picture.Colour.A, fader.ContentFaded));
    }

    [Fact]
    public void Grey_survives_a_fade_and_is_reverted_with_the_outline()
    {
        var fader = group.Add(new ContentFader());
        show.Finish(fader.GreyOut().AsTask());
        fader.FadeOutInstant();
        Assert.Equal(0, picture.Colour.A);
        show.Finish(fader.FadeIn().AsTask());
        // The fade brings back the grey, not the red from before it. The picture's own alpha of
        // 0.5 is kept throughout.
        Assert.Equal(new Rgba(0.5f, 0.07f, 0.165f, 0.5f).ToHtml(), picture.Colour.ToHtml());
        Assert.NotEqual(Rgba.White, word.OutlineColour);

        // Starts as true so that the final check fails if the callback never runs.
        var wasFaded = true;
        fader.RevertColor(() => wasFaded = fader.ContentFaded);
        show.Play(0.6f);
        Assert.Equal((new Rgba(1, 0, 0, 0.5f), Rgba.White, false), (picture.Colour, word.OutlineColour, wasFaded));
    }

    [Fact]
    public void A_highlight_lasts_as_long_as_its_clip_and_a_second_one_leaves_nothing_behind()
    {
        // 100 samples at 100 a second make a clip of one second.
        var (clip, ink) = (new SoundClip("word", new float[100], 100), word.Colour);
        group.DoAudioHighlight(clip, word, "#FF0000", "#00FF00", 2);
        show.Play(0.5f);
        group.DoAudioHighlight(clip, word, "#FF0000", "#00FF00", 2);
        show.Play(0.9f);
        // The second highlight began while the first was enlarging the group. It must reach twice
        // the resting size, 2, and not twice the size it found.
        Assert.Equal((2, "#FF0000FF"), (group.LocalScale.X, word.Colour.ToHtml()));
        show.Play(0.4f);
        Assert.Equal((1, ink, Rgba.White), (group.LocalScale.X, word.Colour, word.OutlineColour));

        // What is read as soon as it appears is as large afterwards as it was meant to be.
        group.LocalScale = default;
        group.ScaleTo(3, 0.4f);
        group.DoAudioHighlight(clip, word, "#FF0000", "#00FF00", 2);
        show.Play(0.9f);
        // The highlight starts while the group is still growing from 0 to 3. It has to take 3 as
        // the resting size: 3 * 2 = 6 at its height, and 3 again afterwards.
        Assert.Equal(6, group.LocalScale.X);
        show.Play(0.4f);
        Assert.Equal(3, group.LocalScale.X);
    }
}
