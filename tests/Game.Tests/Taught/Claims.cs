using System.Text.RegularExpressions;

namespace Corvanta.Game.Tests;

/// <summary>
/// Whether what somebody says is true at that moment, as far as a child can see:
/// <c>("on my head", () => germ is on her head)</c>.
/// </summary>
sealed class Claims
{
    readonly Rehearsal show;
    readonly IReadOnlyList<(string Words, Func<bool> IsTrue)> known;
    readonly List<string> untrue = [];
    int read;
    int made;

    /// <param name="known">Parts of what is said, as patterns.</param>
    public Claims(Rehearsal show, params IReadOnlyList<(string Words, Func<bool> IsTrue)> known)
    {
        (this.show, this.known, read) = (show, known, show.Lines.Count);
        Theatre.Current.On(FrameStage.EndOfFrame, Listen);
    }

    /// <summary>Some of them were heard, and none in vain.</summary>
    public void Check()
    {
        Assert.Empty(untrue);
        Assert.True(made > 0, $"Nobody has said any of it, but:\n{string.Join('\n', show.Lines)}");
    }

    void Listen()
    {
        for (read = Math.Min(read, show.Lines.Count); read < show.Lines.Count; read++)
            foreach (var (words, isTrue) in known)
                if (Regex.IsMatch(show.Lines[read].Text, words))
                {
                    made++;
                    if (!isTrue())
                        untrue.Add(show.Lines[read].Text);
                }
    }
}
