using System.Net;
using System.Net.Http.Headers;
using Xunit;

namespace VEM.Server.Tests;

public sealed class ContentFilesTests : IAsyncLifetime
{
    readonly string root = Directory.CreateTempSubdirectory("pelloran-test-").FullName;
    readonly HttpClient client = new(new SocketsHttpHandler { UseProxy = false });
    GameServer server = null!;

    public async Task InitializeAsync()
    {
        Directory.CreateDirectory(Path.Combine(root, "bundles", "home"));
        File.WriteAllText(Path.Combine(root, "bundles", "catalogue.hash"), "abc");
        File.WriteAllText(Path.Combine(root, "bundles", "home", "home_1.bundle"), "0123456789");
        File.WriteAllText(Path.Combine(root, "bundles", "home", "home_1.bundle.new"), "half");
        File.WriteAllText(Path.Combine(root, "content.key"), "secret");
        server = await GameServer.Start(
            new() { WorldFile = Path.Combine(root, "world.db"), ContentFolder = Path.Combine(root, "bundles") }
        );
        client.BaseAddress = new Uri(server.ContentAddress + "/");
    }

    public async Task DisposeAsync()
    {
        await server.DisposeAsync();
        Directory.Delete(root, recursive: true);
    }

    [Fact]
    public async Task Bundles_and_the_catalogue_are_handed_out_whole_or_in_part()
    {
        Assert.Equal("abc", await client.GetStringAsync("catalogue.hash"));
        Assert.Equal("0123456789", await client.GetStringAsync("home/home_1.bundle"));

        client.DefaultRequestHeaders.Range = new RangeHeaderValue(7, null);
        HttpResponseMessage rest = await client.GetAsync("home/home_1.bundle");
        Assert.Equal((HttpStatusCode.PartialContent, "789"), (rest.StatusCode, await rest.Content.ReadAsStringAsync()));
    }

    [Theory]
    [InlineData("home/home_2.bundle")]
    [InlineData("home/home_1.bundle.new")]
    [InlineData("home")]
    [InlineData("..%2Fcontent.key")]
    [InlineData("%2e%2e/content.key")]
    [InlineData("home/..%2F..%2Fcontent.key")]
    public async Task Nothing_else_is(string file) => Assert.Equal(HttpStatusCode.NotFound, (await client.GetAsync(file)).StatusCode);
}
