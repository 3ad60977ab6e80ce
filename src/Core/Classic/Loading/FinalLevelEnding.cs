using Corvanta.Look.Widgets;

namespace Corvanta.Core;

/// <summary>The card for a child that has been through every level. Its one button begins the worlds anew.</summary>
public sealed class FinalLevelEnding : Component
{
    static readonly SoundTable words = SoundTable.Named(nameof(FinalLevelEnding));
    static readonly SoundTable lines = SoundTable.Named("SpokenScreens");

    [BuiltIn(nameof(FinalLevelEnding))]
    public static Template Template { get; } =
        new(nameof(FinalLevelEnding), made => made.Add(new FinalLevelEnding()), Widget.Kit, words, lines);

    protected override void OnFirstFrame()
    {
        // It comes at the end of a journey, whose scene is about to go.
        Object.Survive();
        var card = NoticeCard.Blank(Object, words["text"].Text, 480).Card;
        var again = card.PutTextButton(words["PlayAgain"].Text, new(0, -60), role: CueRole.Wanted, sign: Sign.Again);
        again.Clicked.Add(ProfileHandlingBackendMethods.PlayAgain);
        Object.Add(new SoundSource()).Play(lines[nameof(FinalLevelEnding)]);
    }
}
