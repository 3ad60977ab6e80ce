using Corvanta.Platform.TransitionBetOriginAndVadavizeza;

namespace Corvanta.Core;

/// <summary>The scene needs all that choosing a child leaves behind: <see cref="Constants"/> and the <see cref="VadavizezaUser"/>.</summary>
public class NeedsHandOverAttribute : NeedsChildAttribute
{
    public override async Task Prepare(string sceneName)
    {
        await base.Prepare(sceneName);
        ProfileToGameFlow.ProfileToGameFlow.TakeInChild();
        VadavizezaToOriginTransition.SetVadavizezaUserdata();
    }
}
