using static Corvanta.Dovodizudud.FrogChoir.FrogChoirManager;
using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>The empty place of a singer. It gets a bright rim when it is meant.</summary>
sealed class Silhouette(FrogChoirManager game, Voice voice) : Component, IPressed
{
    readonly SpriteRenderer paper = new(game.Dressing.Silhouette) { Order = Depth.Silhouette };
    readonly SpriteRenderer gleam = new(game.Dressing.Highlight) { Enabled = false };
    readonly BoxCollider zone = new(Places.Reach.X, Places.Reach.Y);
    readonly Springy spring = new();

    public bool IsHighlighted => paper.Sprite == game.Dressing.Highlight;

    public bool Contains(Vector2 point) => zone.Contains(point);

    public void HighlightColor()
    {
        if (IsHighlighted)
            return;
        Sounds.HighlightSilhouette.Play();
        paper.Sprite = game.Dressing.Highlight;
        spring.Nudge(30);
    }

    public void NormalColor() => paper.Sprite = game.Dressing.Silhouette;

    /// <summary>It stirs and gleams, for whoever is to come.</summary>
    public void Beckon()
    {
        gleam.Enabled = true;
        Tween.Rest(this, 1.2f).Then(() => gleam.Enabled = false);
        spring.Nudge(60);
        this.PunchScale(0.09f, 0.7f, vibrato: 5);
    }

    public void DarkenColor()
    {
        if (Object.IsOn)
            paper.TintTo(game.VariableSettings.DarkenedSilhouetteColor, 0.2f);
    }

    public void HideSilhouette() => Object.IsOn = false;

    public void Unfold(float after)
    {
        paper.Object.LocalScale = new Vector3(voice.Size, 0, 1);
        paper.ScaleYTo(voice.Size, 0.5f).Eased(Ease.OutBack).After(after);
    }

    public void OnPressed(Pointer pointer)
    {
        spring.Nudge(40);
        if (!game.TakesTaps)
        {
            if (!game.IsSeeking)
                pointer.Sparkle();
            else if (Guide.MayAnswer)
                game.LetHear(words: null);
            else if (Guide.MayRead)
                game.LetRead();
            return;
        }
        Sounds.Tap.Play();
        if (!game.SendsSingerTo(this))
            game.HandleTapOnRow();
    }

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = Depth.Silhouette });
        var stand = Object.Put("Paper", paper, Places.Foot).Object;
        stand.Add(spring);
        stand.Put("Gleam", gleam);
        Object.Add(zone);
        Object.Add(Cue.Tap(CueRole.Toy).While(() => game.CurrentState == GameState.GAME_PLAY));
    }
}
