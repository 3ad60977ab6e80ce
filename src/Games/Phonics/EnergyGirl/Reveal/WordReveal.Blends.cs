using Sounds = Corvanta.Dovodizudud.EnergyGirl.EnergyGirlAudioDB.Clips;

namespace Corvanta.Dovodizudud.EnergyGirl;

// A blend is shown in two halves, which are sounded apart and then slide together.
public sealed partial class WordReveal
{
    const float GapBetweenHalves = 0.9f;

    List<TextRenderer> WriteHalves()
    {
        // Whatever follows the second sound belongs to it, so that the joined word is whole.
        var rest = string.Concat(word.Phonemes.Skip(1).Select(phoneme => phoneme.Text));
        var (left, right) = (Write(word.Phonemes[0].Text), Write(rest));
        left.Object.LocalPosition = new Vector3(-(right.Width + GapBetweenHalves) / 2, 0, 0);
        right.Object.LocalPosition = new Vector3((left.Width + GapBetweenHalves) / 2, 0, 0);
        return [left, right];
    }

    Story JoinHalves()
    {
        foreach (var (half, phoneme) in Pieces.Zip(word.Phonemes))
        {
            half.ScaleTo(Pulse, 0.2f);
            TurnGreen(half, true, 0.2f);
            yield return Wait.Seconds(phoneme.Audio.PlayCurriculum());
            half.ScaleTo(1, 0.2f);
            TurnGreen(half, false, 0.2f);
            yield return Wait.Seconds(0.3f);
        }
        Pieces[0].MoveXTo(-Pieces[1].Width / 2, 0.3f, local: true);
        Pieces[1].MoveXTo(Pieces[0].Width / 2, 0.3f, local: true);
        yield return GrowPicture();
        yield return Wait.For(SayWhole(TurnGreen));
        yield return Sounds.SFX_GenericFanfare.Play();
    }

    void TurnGreen(TextRenderer half, bool isSpoken, float seconds) =>
        half.TintTo(isSpoken ? Colour.Moss : settings.TextNormalColor, seconds);
}
