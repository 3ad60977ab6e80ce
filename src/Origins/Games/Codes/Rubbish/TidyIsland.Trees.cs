using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

// Something comes of what the bins have eaten: a tree for each question of the beach, long before the heap goes.
public sealed partial class TidyIsland
{
    const float SizeOfTree = 0.95f;

    // Those that stood there yesterday.
    void PutTrees(Rgba light)
    {
        foreach (var (number, question) in Done.Cast<IslandQuestion>().Index())
            if (!question.IsForZovo)
                PutTree(number, light);
    }

    // With a burp, a seed flies out of a bin, and over to the dunes.
    Story GrowTree(int number)
    {
        const float lidOpens = 0.54f;
        var bin = bins[number % bins.Count];
        Sounds.Burp.Play();
        bin.Actor.Play("burp");
        yield return Wait.Seconds(lidOpens);
        var seed = Put("Seed", new SpriteRenderer(Beach.Seed) { Order = Beach.InHand }, bin.Mouth);
        seed.TurnBy(-720, 1);
        rerorore.LookAt(Beach.Trees[number]);
        yield return seed.JumpTo(Beach.Trees[number], 1.8f, 1).Eased(Ease.Linear);
        seed.Object.Destroy();
        Sounds.Grows.Play();
        Particles.Burst(ParticleKind.Leaves, Beach.Trees[number]);
        var tree = PutTree(number, Beach.LightOf(LevelNow));
        tree.Object.LocalScale = new Vector3(SizeOfTree, 0, 1);
        tree.ScaleTo(SizeOfTree, 0.9f).Eased(Ease.OutBack);
    }

    SpriteRenderer PutTree(int number, Rgba light)
    {
        var tree = new SpriteRenderer(Beach.Green) { Order = Beach.Heap, Colour = light };
        Put("Tree", tree, Beach.Trees[number]).Sized(SizeOfTree).With(new Toy(Rustle));
        return tree;

        void Rustle()
        {
            Sounds.Rustle.Play();
            Particles.Burst(ParticleKind.Leaves, Beach.Trees[number] + Vector2.UnitY);
        }
    }
}
