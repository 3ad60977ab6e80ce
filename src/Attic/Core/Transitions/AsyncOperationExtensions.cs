namespace Corvanta.Core;

/// <summary>For whoever awaits a change of scene and then asks it how it went.</summary>
public static class AsyncOperationExtensions
{
    public static async Task<T> GetTask<T>(this T asyncOp)
        where T : Beat
    {
        await asyncOp;
        return asyncOp;
    }
}
