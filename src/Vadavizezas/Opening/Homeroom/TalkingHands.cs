using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look;

namespace Corvanta.Dovodizudud.OpeningExperience.Homeroom;

/// <summary>On his table Robin talks with his arms too, whatever his words come from.</summary>
sealed class TalkingHands(Animator robin, Actor figure) : Component
{
    protected override void Update() => robin.Set(RobinMoves.NormalTalk, figure.Voice is { IsPlaying: true });
}
