using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// The seals keep their song for the last of them, and dance to a tune of their own.
sealed partial class Arctic
{
    public override Story Answer(Choir choir) => choir.numberOrdering(forcePlay: false);

    public override Story End(FrogChoirManager game)
    {
        Sounds.SealDancing.Play();
        FrogChoirManager.FadeOutBGM();
        Sounds.Victory.Play();
        game.Choir.StepForward();
        return game.Celebrate(Sounds.Victory.GetClipLength());
    }

    protected override Beat Present(Presenter presenter) => presenter.SetState(SealState.SealWave);
}
