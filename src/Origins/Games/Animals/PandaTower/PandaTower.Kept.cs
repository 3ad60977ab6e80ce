namespace Corvanta.Games.Animals.PandaTowerGame;

// Whoever is called away finds its tower half built.
public sealed partial class PandaTower
{
    const string Built = "Tower";
    const char Next = '|';
    const char At = '@';

    void KeepTower()
    {
        var steps = pile.Blocks.SelectMany(block => block.Steps).OrderBy(step => step.Row).ToList();
        if (steps.Count == 0)
            Forget(Built);
        else
            Note(Built, string.Join(Next, steps.Select(step => $"{step.Kind}{At}{step.Column}{At}{step.Row}")));
    }

    void TakeUpTower()
    {
        foreach (var step in Recall(Built).Split(Next).Select(text => text.Split(At)))
            if (
                step is [var name, var column, var row]
                && shelf.Values.Select(slot => slot.First).FirstOrDefault(first => $"{first?.Own}" == name) is { } block
            )
                block.Stand(new(block.Own, int.Parse(column), int.Parse(row)));
    }
}
