using Sounds = Corvanta.Dovodizudud.EnergyGirl.EnergyGirlAudioDB.Clips;

namespace Corvanta.Dovodizudud.EnergyGirl;

// The word comes out; then she flies on to the next, or says goodbye among all that she has freed.
public sealed partial class GameEventManager
{
    const float CloseUpSize = 3;

    // Its last round is flown, or she flies it by herself from here on.
    void CompleteWord()
    {
        if (AskedNow == null)
            return;
        if (Done.Count == 0)
            Analytics.RecordTapsForScreen1();
        Hit();
        Right();
    }

    Story HandleVictory(StandardCurriculumData word)
    {
        EnergyGirl.SetTrigger("ExplosionPose");
        EnergyGirl.StartEyeTracking(GameElements);
        GameElements.Burst();
        yield return Wait.Seconds(0.2f);
        yield return Wait.For(Reveal.Show(word));
        EnergyGirl.StopEyeTracking();
        yield return EnergyGirl.SetTrigger("LookToIdle");
        if (!IsHelped)
            yield return Wait.For(Rejoice(Sounds.Dialogue_AnotherWord));
    }

    Story HandleTransition()
    {
        Reveal.Hoist();
        yield return Wait.Seconds(0.5f);
        Sounds.SFX_FlyOut.Play();
        EnergyGirl.SetTrigger("Exit");
        yield return Frame(Places.CloseUp, CloseUpSize);
        yield return EnergyGirl.Pivot.MoveTo(Places.Flies, 0.7f).Eased(Ease.InBack);
        Frame(Vector2.Zero, Camera.UsualSize);
        yield return Wait.Seconds(0.3f);
    }

    Story HandleEnd()
    {
        Guide.IsHeldBack = true;
        Reveal.Hoist();
        yield return Wait.Seconds(0.7f);
        yield return EnergyGirl.Pivot.JumpTo(Places.Sun, 1, 0.5f);
        Particles.Burst(ParticleKind.Confetti, Places.Sun + new Vector2(0, 3));
        ShowAllPictures();
        yield return Wait.For(Rejoice(Sounds.Dialogue_SaveTheDay));

        yield return Wait.For(FetchCat());
        FadeOutBGM();
        Tween.Rest(this, 0.5f).Then(Reveal.Hoist);
        yield return OnEnergyGirlFlyUp();
    }

    static void FadeOutBGM() => Sounds.SFX_BG.FadeOut(1);

    Tween OnEnergyGirlFlyUp()
    {
        EnergyGirl.ShowFlying(true);
        Sounds.SFX_FlyOut.Play();
        return EnergyGirl.Pivot.MoveYTo(Places.Flies.Y, 1.2f).Eased(Ease.InBack);
    }

    void EndGame() => Finish(isStageEmpty: true);

    void ShowAllPictures()
    {
        var apart = 200f / CurrentData.Count;
        foreach (var (index, word) in CurrentData.Index())
        {
            var place = Ring.At(180 + apart * (index - (CurrentData.Count - 1) / 2f)) * new Vector2(1.3f, 1);
            // She flies past in front of them.
            var picture = Reveal.Hang(word.Image, 2.4f, Places.Sun + place, Depth.Ribbon);
            picture.ScaleTo(1, 0.4f).Eased(Ease.OutBack).After(0.25f * index);
        }
    }

    Sequence Frame(Vector2 centre, float size) =>
        camera.ZoomTo(size, 0.8f).Eased(Ease.InOutSine).With(camera.MoveTo(centre, 0.8f).Eased(Ease.InOutSine));
}
