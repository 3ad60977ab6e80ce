using System.Collections.Concurrent;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Logging;

namespace Corvanta.Game.Tests;

/// <summary>A chat service on this machine, which takes whatever is posted to its webhooks.</summary>
sealed class ChatRoom : IDisposable
{
    readonly WebApplication service;

    public ChatRoom()
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        service = builder.Build();
        service.Urls.Add("http://127.0.0.1:0");
        service.Run(Take);
        Task.Run(() => service.StartAsync()).Wait();
    }

    public ConcurrentQueue<Post> Posts { get; } = [];

    public int Status { get; set; } = StatusCodes.Status204NoContent;

    public string Webhook(string name) => $"{service.Urls.Single()}/{name}";

    public void Dispose() => Task.Run(async () => await service.DisposeAsync()).Wait();

    async Task Take(HttpContext call)
    {
        var form = await call.Request.ReadFormAsync();
        var file = form.Files.SingleOrDefault();
        using var bytes = new MemoryStream();
        if (file != null)
            await file.CopyToAsync(bytes);
        Posts.Enqueue(new(call.Request.Path.Value![1..], $"{form["content"]}", file?.FileName, bytes.ToArray()));
        call.Response.StatusCode = Status;
    }

    public sealed record Post(string Webhook, string Content, string? FileName, byte[] File);
}
