using System.Text;
using Microsoft.AspNetCore.Http;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class WebRequestTests
{
    [Fact]
    public void A_post_carries_its_headers_and_raw_body_and_gives_the_answer() =>
        GameThread.Run(async () =>
        {
            using var server = new LoopbackServer(async context =>
            {
                var body = new MemoryStream();
                await context.Request.Body.CopyToAsync(body);
                IHeaderDictionary given = context.Request.Headers;
                context.Response.Headers["X-Seen"] =
                    $"{given.Accept} {given.ContentType} [{given["X-Game-Token"]}] [{given["X-Access-Token"]}]";
                await context.Response.BodyWriter.WriteAsync(body.ToArray());
            });
            WebRequest request = WebRequest.Post(server.Address + "/api");
            request.AddHeader("Accept", "application/json");
            request.AddHeader("Content-Type", "application/json");
            request.AddHeader("X-Access-Token", "");
            request.AddHeader("X-Game-Token", "t0ken");
            request.Body = Encoding.UTF8.GetBytes("{\"名\":1}");

            await request.Send();

            Assert.Equal((WebOutcome.Success, null, 200), (request.Outcome, request.Error, request.Status));
            Assert.Equal("{\"名\":1}", request.Text);
            Assert.Equal("application/json application/json [t0ken] []", request.ResponseHeaders["x-seen"]);
        });

    /// <summary>The server may already have carried out the request. If it was a purchase, the player would pay twice.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(100)]
    [InlineData(1 << 20)]
    public void A_post_whose_answer_is_lost_is_not_sent_again(int bodySize) =>
        GameThread.Run(async () =>
        {
            int seen = 0;
            using var server = new LoopbackServer(async context =>
            {
                await context.Request.Body.CopyToAsync(Stream.Null);
                // Answer the first request, and break off only later ones: they use a connection that has worked before, where the web
                // library repeats requests more readily.
                if (++seen > 1)
                    context.Abort();
            });
            WebOutcome[] outcomes = [await Post(), await Post()];
            Assert.Equal([WebOutcome.Success, WebOutcome.ConnectionError], outcomes);
            Assert.Equal(2, seen);

            async Task<WebOutcome> Post()
            {
                WebRequest request = WebRequest.Post(server.Address);
                request.Body = new byte[bodySize];
                return (await request.Send()).Outcome;
            }
        });

    [Fact]
    public void Failures_are_outcomes_and_not_exceptions() =>
        GameThread.Run(async () =>
        {
            using var server = new LoopbackServer(async context =>
            {
                if (context.Request.Path == "/slow")
                    await Task.Delay(Timeout.Infinite, context.RequestAborted);
                if (context.Request.Path == "/loop")
                    context.Response.Redirect("/loop");
                else
                    context.Response.StatusCode = 500;
                await context.Response.WriteAsync("oh");
            });
            (string Address, WebOutcome Outcome, string Error)[] cases =
            [
                (server.Address + "/broken", WebOutcome.ProtocolError, "500"),
                (server.Address + "/slow", WebOutcome.ConnectionError, WebRequest.UnknownError),
                (server.Address + "/loop", WebOutcome.ConnectionError, "Redirect limit"),
                ("http://127.0.0.1:1/", WebOutcome.ConnectionError, WebRequest.NoConnection),
                ("http://example.com/", WebOutcome.ConnectionError, "Insecure connection"),
                ("file:///etc/passwd", WebOutcome.ConnectionError, "Insecure connection"),
                ("nowhere", WebOutcome.ConnectionError, "URI"),
            ];
            foreach (var expected in cases)
            {
                WebRequest request = WebRequest.Get(expected.Address);
                request.Timeout = TimeSpan.FromSeconds(expected.Address.EndsWith("/slow") ? 0.5 : 30);
                await request.Send();
                Assert.Equal(expected.Outcome, request.Outcome);
                Assert.Contains(expected.Error, request.Error);
            }
        });

    [Fact]
    public void A_redirect_to_a_distant_server_without_encryption_is_refused() =>
        GameThread.Run(async () =>
        {
            using var server = new LoopbackServer(context =>
            {
                context.Response.Redirect("http://example.com/");
                return Task.CompletedTask;
            });
            WebRequest request = await WebRequest.Get(server.Address).Send();
            Assert.Contains("Insecure connection", request.Error);
        });

    [Theory]
    [InlineData(true, WebOutcome.ConnectionError)]
    [InlineData(false, WebOutcome.Success)]
    public void A_request_can_be_kept_from_other_servers(bool stays, WebOutcome outcome) =>
        GameThread.Run(async () =>
        {
            using var other = new LoopbackServer(context => context.Response.WriteAsync("other"));
            using var server = new LoopbackServer(context =>
            {
                context.Response.Redirect(context.Request.Path == "/a" ? "/b" : other.Address + "/");
                return Task.CompletedTask;
            });
            WebRequest request = WebRequest.Get(server.Address + "/a");
            request.StaysOnHost = stays;
            await request.Send();
            Assert.Equal(outcome, request.Outcome);
            Assert.Equal(stays ? 0 : 1, other.Requests.Count);
            Assert.Equal(["/a", "/b"], server.Requests);
        });

    [Fact]
    public void An_aborted_download_leaves_no_file() =>
        GameThread.Run(async () =>
        {
            using var folder = new TestFolder();
            var sent = new TaskCompletionSource();
            using var server = new LoopbackServer(async context =>
            {
                await context.Response.BodyWriter.WriteAsync(new byte[1000]);
                sent.SetResult();
                await Task.Delay(Timeout.Infinite, context.RequestAborted);
            });
            using var stop = new CancellationTokenSource();
            WebRequest request = WebRequest.Get(server.Address);
            request.File = folder["half"];
            Task<WebRequest> sending = request.Send(stop.Token);
            await sent.Task;
            while (request.Received < 1000)
                await Task.Delay(1);

            stop.Cancel();
            await sending;

            Assert.Equal("Request aborted", request.Error);
            Assert.False(File.Exists(folder["half"]));
        });
}
