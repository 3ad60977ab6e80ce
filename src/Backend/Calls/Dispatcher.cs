using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.Extensions.Logging;
using Microsoft.Extensions.Logging.Abstractions;

namespace Corvanta.Backend.Calls;

/// <summary>Hands each request to its route, and turns whatever goes wrong into a status with a plain reason.</summary>
sealed class Dispatcher(IReadOnlyList<Route> routes, TimeProvider time, Action<string>? log)
    : IHttpApplication<HttpContext>,
        IServiceProvider
{
    static readonly TimeSpan LongestQueue = TimeSpan.FromSeconds(5);

    public HttpContext CreateContext(IFeatureCollection contextFeatures) =>
        new DefaultHttpContext(contextFeatures) { RequestServices = this };

    public void DisposeContext(HttpContext context, Exception? exception) { }

    /// <summary>The framework's results ask for this one service.</summary>
    public object? GetService(Type serviceType) =>
        serviceType == typeof(ILoggerFactory) ? NullLoggerFactory.Instance : null;

    public async Task ProcessRequestAsync(HttpContext context)
    {
        var request = context.Request;
        Route? route = null;
        // By this clock a device reads when its records have changed.
        context.Response.Headers.Date = time.GetUtcNow().ToString("R");
        try
        {
            // A base address ends in "/" and some of the game's paths begin with one.
            var steps = (request.Path.Value ?? "").Split('/', StringSplitOptions.RemoveEmptyEntries);
            route = Find(request.Method, steps);
            DemandOwnPage(request);
            route.Admit?.Invoke(request);
            var call = new Call(request, steps, await RequestBody.Read(request, route.LargestBody));
            var answer = route.Queue is { } queue ? await AnswerInTurn(queue, route, call) : route.Answer(call);
            await answer.ExecuteAsync(context);
        }
        catch (Exception fault) when (!context.RequestAborted.IsCancellationRequested)
        {
            var (status, reason) = Explain(fault);
            var detail = status == StatusCodes.Status500InternalServerError ? fault.ToString() : reason;
            log?.Invoke($"{Call.CallerOf(request)} {route?.ToString() ?? "Unknown call"}: {status} {detail}");
            if (context.Response.HasStarted)
                throw;
            context.Response.Clear();
            await TypedResults.Text(reason, statusCode: status).ExecuteAsync(context);
        }
    }

    Route Find(string method, string[] steps)
    {
        var found = routes.Where(route => route.Takes(steps)).ToList();
        if (found.Count == 0)
            throw Refusal.NotFound("call");
        return found.Find(route => route.Method == (method == "HEAD" ? "GET" : method))
            ?? throw new Refusal(StatusCodes.Status405MethodNotAllowed, "This call takes another method.");
    }

    static async Task<IResult> AnswerInTurn(SemaphoreSlim queue, Route route, Call call)
    {
        // Whoever has hung up meanwhile takes up nobody's time.
        if (!await queue.WaitAsync(LongestQueue, call.Request.HttpContext.RequestAborted))
            throw Refusal.Busy();
        try
        {
            return route.Answer(call);
        }
        finally
        {
            queue.Release();
        }
    }

    // A browser says from which page it calls. No page but the server's own has any business here.
    static void DemandOwnPage(HttpRequest request)
    {
        if (request.Headers.Origin is [{ } page] && !page.EndsWith($"//{request.Host}"))
            throw new Refusal(StatusCodes.Status403Forbidden, "A strange page may not call this server.");
    }

    static (int Status, string Reason) Explain(Exception fault) =>
        fault switch
        {
            Refusal refusal => (refusal.Status, refusal.Message),
            BadHttpRequestException broken => (broken.StatusCode, "The request did not arrive whole."),
            ConnectionResetException => (StatusCodes.Status400BadRequest, "The caller hung up."),
            _ when Disk.TakesNothing(fault) => (
                StatusCodes.Status507InsufficientStorage,
                "The disk is full or read-only. Nothing was saved."
            ),
            _ => (StatusCodes.Status500InternalServerError, "The server could not answer. Its log says why."),
        };
}
