/*
 * Stages a short play in two parts: a tap turns the card's silhouette into a picture with its
 * word, and then the child brushes the first letter. Cast places everything, and Play runs the
 * steps in order, with input shut off while the card turns. LateUpdate works beside it and moves
 * the brush by the letter's Tip alone, so Play never has to handle the brush. The class is also
 * the curriculum of its own praise timeline, which calls for the word to be said again at the end.
 */
using Corvanta.AudioTool;
using Corvanta.AudioTool.Data;
using Corvanta.Dovodizudud;
using Corvanta.Dovodizudud.GameUI;

namespace Corvanta.Tools;

/// <summary>The kit's stagecraft in one small play: a shape turns into a duck, and the child paints its letter.</summary>
[Scene("Kit")]
public sealed class KitShow : Storyboard, IPlayableCurriculum
{
    const float Lying = 33;

    static readonly AudioDB<GameUIAudioDB.Clips> sounds = new();
    static readonly PictureFile duck = new("CurriculumImages/Flashcards/duck.webp");
    static readonly SoundClip duckSaid = SoundClip.At("CurriculumUS/Literacy/Whole Words/duck.ogg");
    static readonly SoundClip cheer = SoundClip.At("Lines/oe-mission-area-1-pouch-ui-give-red-1-1.ogg");
    static readonly SoundClip turning = SoundClip.At("Effects/paper-flap.ogg");
    static readonly SoundClip painting = SoundClip.At("Effects/trace-loop.ogg");
    static readonly SoundClip done = SoundClip.At("Effects/word-done.ogg");

    readonly Tappable card = new();
    readonly LayerHandler cardLayers = new();
    readonly SpriteRenderer picture = new SpriteRenderer(duck) { Order = 3 }.AsSilhouette();
    readonly TextRenderer word = new("duck", 1) { Order = 3 };
    readonly BrushableTextHandler letter = new(new Vector2(4.8f, 5.3f));
    readonly SpriteRenderer brush = new(KitScenery.Brush) { Order = 10 };
    readonly Actor pellix = new(Pellix.Front) { Order = 5 };
    readonly DarkBackground dark = new();
    readonly SoundSource noises = new() { Group = Mixer.Effects };
    readonly SoundSource swish = new(painting) { Group = Mixer.Effects, Loops = true };
    /// <summary>
    /// Where the brush rests, just above the easel's painted shelf, whose top is at 930.
    /// </summary>
    readonly Vector2 ledge = Screen.Spot(1340, 905);
    FUEHand hand = null!;
    TimelinePlayer praise = null!;

    protected override IEnumerable<Asset> Needs =>
        [
            KitScenery.Sheet,
            Pellix.Front,
            FUEHand.Template,
            BrushableTextHandler.Needs,
            duck,
            duckSaid,
            cheer,
            turning,
            painting,
            done,
        ];

    /// <summary>
    /// The 0.4 leaves a short pause after the spoken word.
    /// </summary>
    public float GetCurriculumDuration() => duckSaid.Length + 0.4f;

    /// <summary>
    /// Whatever is switched off is passed as a value that changes nothing: no clip, the word's
    /// present colour, or a scale of 1.
    /// </summary>
    public Story PlayCurriculum(bool highlight, bool scale, bool playAudio, float scaleDuration)
    {
        yield return word.DoAudioHighlight(
            playAudio ? duckSaid : null,
            word,
            highlight ? Colour.Coral : word.Colour,
            Colour.Cream,
            scale ? 1.15f : 1
        );
    }

    protected override void Cast()
    {
        Put("Gate", new InputController());
        Put("Sounds", new AudioHandler(sounds)).Object.Add(noises).Object.Add(swish);
        Put("Room", new SpriteRenderer(KitScenery.Room), Screen.Spot(0, 0));
        PutCard();
        Put("Letter", letter, Screen.Spot(1400, 550));
        Put("Brush", brush, ledge).Object.LocalAngle = Lying;
        Put("Pellix", pellix, Screen.Spot(230, 1130)).Object.Add(new SimpleDialogueSync());
        Put("Dark", dark);
        hand = FUEHand.Create();
        praise = Put(
            "Praise",
            new TimelinePlayer(
                new("Praise")
                {
                    new DialogueSyncTrack("Pellix", pellix) { { 0, cheer } },
                    new CurriculumTrack("Curriculum") { { cheer.Length + 0.3f, "Word" } },
                }
            )
        );
    }

    protected override Story Play()
    {
        var hints = StartRoutine(new Waiting().Forever(_ => ShowTap()));
        yield return card.Tap();
        // Stopping the routine ends further hints, but a hand may already be on show, so it is
        // hidden as well.
        hints.Stop();
        hand.Hide();
        // Input comes back when the block is left, which is before the painting that needs it.
        using (InputController.Disabled)
            yield return Wait.For(TurnTheCard());

        yield return Wait.For(Paint("d"));

        noises.Play(done);
        Particles.Burst(ParticleKind.Confetti, letter.Object.Position.AsVector2());
        letter.PunchScale(0.08f, 0.6f, vibrato: 3);
        yield return pellix.Play("cheer");
        praise.UpdateCurriculumTrack("Curriculum", "Word", this);
        yield return praise.PlayAndWait();
        Object.Add(Cue.End());
    }

    protected override void LateUpdate()
    {
        // While there is a tip the brush sits right on it and turns upright. Without one it goes
        // back to the ledge, covering 12% of the remaining way each frame, so it starts fast and
        // settles gently. The angle closes by a fifth each frame either way: from 33 towards 0 it
        // goes to 26.4, then about 21.1.
        var (goal, lean, haste) = letter.Tip is { } tip ? (tip, 0, 1) : (ledge, Lying, 0.12f);
        brush.Object.Position = Vector3.Lerp(brush.Object.Position, new Vector3(goal, 0), haste);
        brush.Object.LocalAngle += Angles.Between(brush.Object.LocalAngle, lean) * 0.2f;
        if (letter.Tip == null)
            swish.Stop();
        else if (!swish.IsPlaying)
            swish.Play();
    }

    void PutCard()
    {
        var board = Put("Card", new SpriteRenderer(KitScenery.Card) { Order = 2 }, Screen.Spot(660, 540)).Object;
        board
            .Put("Picture", picture, new Vector2(0, 0.4f))
            .Object.Add(new SpriteSizeConstrainer { SpriteSize = new(270) });
        // A default scale is zero, so the word stays unseen until TurnTheCard lets it grow.
        board.Put("Word", word, new Vector2(0, -1.4f)).Object.LocalScale = default;
        board.Add(cardLayers);
        board.Add(card);
    }

    void ShowTap() => hand.Tap(picture, touched: () => card.PunchScale(0.05f, 0.4f, vibrato: 3));

    Story TurnTheCard()
    {
        // The card is raised above the darkness before that appears and goes back only once it has
        // gone, so the card stays lit throughout.
        cardLayers.LayerInFront(dark.Sprite);
        noises.Play(turning);
        card.ScaleTo(1.1f, 0.4f).Eased(Ease.OutBack);
        yield return dark.PoolAt(card, width: 9).ShowDarkBackground();
        picture.Object.Need<SpriteSizeConstrainer>().Destroy();
        yield return picture.TurnFaceUp();
        Particles.Burst(ParticleKind.Stars, picture.Object.Position.AsVector2());
        yield return word.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        yield return Wait.For(PlayCurriculum(highlight: true, scale: true, playAudio: true, 0));
        word.ChangeChunkColor(0, 1, Colour.Coral);
        // Not waited for, so the card shrinks back while the darkness fades.
        card.ScaleTo(1, 0.4f);
        yield return dark.HideDarkBackground();
        cardLayers.LayerBehind(dark.Sprite);
    }

    /// <summary>
    /// Waits until every segment of the text is brushed. Drawing is allowed only once the letter
    /// has grown to full size, and the hints run alongside until the last segment is done.
    /// </summary>
    Story Paint(string text)
    {
        letter.PrepareBrushableText(text);
        // Set to nothing so that the letter can grow into view.
        letter.Object.LocalScale = default;
        yield return letter.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        letter.Draw = true;
        var hints = StartRoutine(new Waiting().Forever(_ => letter.Demonstrate(hand)));
        yield return Wait.Until(() => letter.TotalSegmentsCompleted == letter.Segments.Count);
        hints.Stop();
        letter.EndBrushing();
    }
}
