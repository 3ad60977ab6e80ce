using Sounds = Corvanta.Games.Animals.PandaTowerGame.PandaTowerAudioDB;

namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>The panda's lunch: a clump of leaves over each column that leads to it.</summary>
/// <param name="tapped">Somebody else wants them.</param>
sealed class Canopy(Site site, Action tapped) : Component
{
    const float Above = 1.5f;
    const float Height = 0.55f;

    // In cells, as they are touched: no further down than the grid, where a finger means a place for a block.
    const float Top = 0.4f;

    readonly List<StageObject> clumps = [];

    public Beat ComeDown()
    {
        Sounds.BambooComes.Play();
        return Object.MoveBy(new Vector2(0, -Above), 0.7f).Eased(Ease.OutBack);
    }

    public void Shake()
    {
        Sounds.LeavesShake.Play();
        Sounds.BambooShakes.Play();
        foreach (var clump in clumps)
            clump.Need<Springy>().Nudge(Chance.Range(-140f, 140f));
    }

    /// <summary>The nearest clump is gone in a few bites.</summary>
    public Story Feed(Actor panda)
    {
        foreach (
            var clump in clumps.OrderBy(clump =>
                Vector2.Distance(clump.Position.AsVector2(), panda.Object.Position.AsVector2())
            )
        )
        {
            Sounds.Bite.Play();
            Particles.Burst(ParticleKind.Leaves, clump.Position.AsVector2());
            yield return clump.ScaleTo(0, 0.3f).Eased(Ease.InBack);
        }
    }

    protected override void OnCreated()
    {
        Object.LocalPosition = new Vector3(0, Above, 0);
        foreach (var column in site.Level.Leaves)
        {
            var place = site.MiddleOf(column, site.Level.Height) + new Vector2(0, Height);
            var clump = Object.Put("Clump", new SpriteRenderer(Grove.Clump) { Order = Grove.LeafOrder }, place).Object;
            clump.Put("Branch", new SpriteRenderer(Grove.Branch) { Order = Grove.LeafOrder - 1 });
            clump.LocalScale = new Vector3(site.Cell, site.Cell, 1);
            clump.Add(new Springy());
            var foot = -0.5f - Height / site.Cell;
            clump.Add(new BoxCollider(1, Top - foot) { Offset = new Vector2(0, (Top + foot) / 2) });
            clump.Add(new Tappable { Tapped = { Shake, tapped } });
            clumps.Add(clump);
        }
    }
}
