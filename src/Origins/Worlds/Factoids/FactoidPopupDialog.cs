/*
 * Shows a fact on a large card with picture, text and voice, and leads the child back to the
 * world. DisplayFactoid fills the card and starts Display, which brings it in, has the fact read
 * and offers the way back; LeadBack then waits for the end of the reading and nods. While Display
 * runs, the card can be neither closed nor replaced. Closing stops all routines, slides the card
 * out and tells the world at once, but the spot only when the card is away.
 */
using Corvanta.Look.Widgets;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.WorldScreens.Impl;

/// <inheritdoc cref="IFactoidPopupDialog"/>
public sealed class FactoidPopupDialog : Component, IFactoidPopupDialog
{
    /// <summary>All that belongs to the card lies from here on, in front of the world.</summary>
    public const int DuskOrder = 100;

    /// <summary>
    /// Layers from back to front: dusk at 100, card at 102, picture and text at 103.
    /// </summary>
    const int CardOrder = DuskOrder + 2;
    const float PoppingSeconds = 0.5f;
    const float PictureSize = 3.6f;
    const float SecondsBetweenNods = 5;

    static readonly SoundTable sounds = SoundTable.Named(nameof(FactoidPopupDialog));
    static readonly Vector2 shown = Screen.Spot(960, 560);
    static readonly Vector2 below = Screen.Spot(960, 1900);

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly SoundSource _factoidAudio = new();
    readonly DarkBackground dusk = new(DuskOrder);
    readonly TextRenderer _textHolder = new("", 0.52f)
    {
        Order = CardOrder + 1,
        Colour = Colour.Ink,
        Area = new(4.7f, 4.2f),
        AutoSize = (0.36f, 0.56f),
        LineSpacing = 1.1f,
    };

    readonly SpriteRenderer _imageHolder = new() { Order = CardOrder + 1 };
    readonly Cue call = Cue.Hint();
    StageObject card = null!;
    Button back = null!;
    SelectedFactoid? _displayedFactoid;
    FactoidObject? place;
    Routine? display;

    /// <summary>
    /// Must stand above Paper: static initialisers run in the order of the text, and Paper draws on
    /// this sheet.
    /// </summary>
    public static Sheet Sheet { get; } = new("world-factoid");

    static Sprite Paper { get; } =
        Sheet.Add(
            "card",
            c =>
            {
                c.Cut(
                    Box(-660, -330, 1320, 660, 54),
                    Colour.Marigold,
                    14,
                    Dots(Tone(Colour.Marigold, .3f), 6, 44, .5f)
                );
                c.Cut(Box(-630, -300, 1260, 600, 40), Colour.Cream, 4);
                // The panel behind the picture, from x -596 to -64. DisplayFactoid puts the
                // picture at -2.75 and OnCreated the text at 2.3, so a shift of this panel has to
                // be matched there.
                c.Cut(Box(-596, -266, 532, 532, 36), "#CFE6DF", 3, Dots(Colour.Cream, 5, 40, .6f));
            }
        );

    static IWorldScreenController World => ModuleRegistry.Instance.GetModule<IWorldScreenController>();

    static IFactoidController Controller => ModuleRegistry.Instance.GetModule<IFactoidController>();

    static IPellixOnWorld Pellix => ModuleRegistry.Instance.GetModule<IPellixOnWorld>();

    public void DisplayFactoid(SelectedFactoid fact, FactoidObject place)
    {
        // A fact that comes while another card is still arriving is dropped, not queued.
        if (display is { IsRunning: true })
            return;
        (_displayedFactoid, this.place, fact.Completed) = (fact, place, true);
        _textHolder.Text = UpdateTextForAccent.UpdateTextIfNeeded(fact.Data.Text);
        _imageHolder.Sprite = fact.Picture;
        if (fact.Picture is { IsLoaded: true, Bounds: var bounds })
        {
            // The longer side is brought to 3.6: bounds of 7.2 by 3.6 give 0.5. Taking off the
            // scaled centre puts the middle of the picture on the spot, even if its own origin
            // lies elsewhere; a centre at x 1 moves it to -2.75 - 0.5 = -3.25.
            var fit = PictureSize / Math.Max(bounds.Width, bounds.Height);
            _imageHolder.Sized(fit).Object.LocalPosition = new Vector3(new Vector2(-2.75f, 0) - bounds.Centre * fit, 0);
        }
        display = StartRoutine(Display(fact));
    }

    public void EnableDisableSFX(bool on) => (effects.Enabled, _factoidAudio.Enabled) = (on, on);

    protected override void OnCreated()
    {
        ModuleRegistry.Instance.RegisterModule<IFactoidPopupDialog>(this);
        Object.Add(effects);
        Object.Add(_factoidAudio);
        Object.Put("Dusk", dusk);
        card = Object.Put("Card", new SpriteRenderer(Paper) { Order = CardOrder }, below).Object;
        card.Put("Picture", _imageHolder);
        card.Put("Text", _textHolder, new Vector2(2.3f, 0));
        card.Add(new Tappable { Tapped = { OnImageClicked } });
        // The dusk itself takes taps, so touching anywhere beside the card closes it as the back
        // button does.
        var around = dusk.Sprite.Object;
        around.Add(new BoxCollider { Size = new(20, 12) });
        around.Add(new Tappable { Tapped = { OnBackgroundClicked } });
        back = Object
            .Put("Back button", new Canvas { Order = PlayedGame.ButtonsOrder })
            .PutRoundButton(Sign.Back, Canvas.Spot(104, 108), Colour.Marigold, CueRole.Wanted, radius: 62);
        back.TakesEscape = true;
        back.Clicked.Add(OnBackgroundClicked);
        back.Object.Add(call).Enabled = false;
        card.IsOn = around.IsOn = back.Object.IsOn = false;
    }

    protected override void OnDestroyed() =>
        ModuleRegistry.Instance.UnregisterModuleIfRegistered<IFactoidPopupDialog>(this);

    Story Display(SelectedFactoid fact)
    {
        // Raised here and lowered once the reading begins. Display must therefore run to that
        // point, or the world would go on counting a transition.
        World.VisualTransitionsCount++;
        World.OnFactoidShown();
        card.IsOn = dusk.Sprite.Object.IsOn = true;
        dusk.ShowDarkBackground();
        effects.Play(sounds["_popupAudio"]);
        yield return card.MoveTo(shown, PoppingSeconds).Eased(Ease.OutBack);
        // Somebody may still be speaking from the world; the fact is not read over that voice.
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        var reading = _factoidAudio.Play(fact.Data);
        // Asked before the next line sets it, for afterwards no card would ever count as the
        // first.
        var isFirst = !Controller.GetFactoidUncoverStatus();
        Controller.SetFactoidUncoverStatus(true);
        World.VisualTransitionsCount--;
        yield return Wait.Seconds(1);
        back.Object.IsOn = true;
        // Runs as a routine of its own, so that Display ends here and taps on the dusk or the
        // picture begin to work.
        StartRoutine(LeadBack(reading, isFirst));
    }

    // All is told: the way back nods to a child that still waits.
    Story LeadBack(Beat reading, bool isFirst)
    {
        // If the child leaves earlier, StopAllRoutines ends this wait, and with it the endless
        // nodding below.
        yield return reading;
        if (isFirst)
            Pellix.PlayFactoidFirst();
        call.Enabled = true;
        while (true)
        {
            yield return Wait.Seconds(SecondsBetweenNods);
            back.Nod();
        }
    }

    void OnBackgroundClicked()
    {
        // Too early to close: the tap is answered with a sound only, and Display keeps its count
        // of transitions in balance.
        if (display is { IsRunning: true })
        {
            effects.Play(sounds["_textHolder"]);
            return;
        }
        StopAllRoutines();
        back.Object.IsOn = call.Enabled = false;
        _factoidAudio.Stop();
        Controller.IsScreeenCoveredByFactoid = false;
        // Also clears the darkness of the uncover flow, which may have led the child to this card.
        Controller.UncoverFlowFadeOutBackground();
        effects.Play(sounds["_closeAudio"]);
        dusk.HideDarkBackground();
        card.MoveTo(below, PoppingSeconds).Eased(Ease.InBack).Then(PutAway);
        World.OnFactoidHidden();
    }

    void PutAway()
    {
        // Only after the slide, for a card switched off sooner would vanish instead of leaving.
        card.IsOn = dusk.Sprite.Object.IsOn = false;
        place!.OnFactoidPopupClosed();
    }

    void OnImageClicked()
    {
        _imageHolder.Object.PunchScale(0.05f, 0.4f, vibrato: 3);
        // The picture always gives a little under the finger, but reads the fact again only once
        // the card has settled and the voice is silent.
        if (display is { IsRunning: true } || _factoidAudio.IsPlaying || _displayedFactoid == null)
            return;
        effects.Play(sounds["_textHolder"]);
        _factoidAudio.Play(_displayedFactoid.Data);
    }
}
