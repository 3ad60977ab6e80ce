/*
 * Marches four hands in from the left, has them dance and bow, and leaves them dancing. They are
 * kept in a list of their own and not in Friends, so AllPlay would not reach them. Index 0 walks
 * in front and stops on the right, so whatever goes along the list goes from right to left.
 */
using Sounds = Corvanta.Games.Monsters.MonsterFingerGame.MonsterFingerAudioDB;

namespace Corvanta.Games.Monsters.MonsterFingerGame.Shows;

/// <summary>Rum-pum-pum-pum: hands in boots march in on two fingers, and dance the cancan.</summary>
sealed class FingerParade(Troupe troupe) : Show(troupe, ShowPaper.Boards)
{
    const int Dancers = 4;
    const float Gap = 370;
    const float First = 405;
    const float Entry = -110;

    readonly List<Performer> row = [];

    public override Story Perform()
    {
        for (var i = 0; i < Dancers; i++)
        {
            var dancer = new Performer(Troupe.Hands);
            dancer.Touched += () => Sounds.fingerUp.Play();
            row.Add(PutAt($"Dancer {i}", dancer, Entry - i * Gap, Ground + i % 2 * 40).Sized(1.3f));
            dancer.Play("march");
            // MoveBy takes world units, hence the division. All go 1625 pixels: the front one from
            // -110 to 1515, the last from -1220 to 405.
            dancer
                .MoveBy(new Vector2((First + (Dancers - 1) * Gap - Entry) / Screen.PixelsPerUnit, 0), 6 * Beat)
                .Eased(Ease.Linear);
        }
        // As many beats as the walk lasts, so the cancan starts on arrival.
        for (var step = 0; step < 6; step++)
        {
            Sounds.handTap.Play();
            yield return Beats(1);
        }

        row.ForEach(dancer => dancer.Play("cancan"));
        for (var kick = 0; kick < 12; kick++)
        {
            (kick % 2 == 0 ? Sounds.handTap : Sounds.fingerUp).Play();
            // Three kicks for each: 0 to 2 give stars to the front dancer, 9 to 11 to the last.
            Stars(row[kick / 3 % Dancers].Head + Vector2.UnitY);
            yield return Beats(1);
        }

        // One after the other they take off their hats.
        foreach (var dancer in row)
        {
            dancer.Play("idle");
            dancer.Play("bow");
            Sounds.handPopout.Play();
            yield return Beats(0.4f);
        }
        Confetti(Middle, 500);
        yield return Beats(3);
        row.ForEach(dancer => dancer.Play("cancan"));
    }
}
