using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// The game server for one machine. It listens only on the loopback address and uses the same protocol as a remote server: masked
/// bodies, tokens, one envelope around every answer.
/// </summary>
public sealed class GameServer : IAsyncDisposable
{
    readonly WebApplication web;
    readonly Dispatcher dispatcher;

    GameServer(WebApplication web, World world, Dispatcher dispatcher)
    {
        World = world;
        this.web = web;
        this.dispatcher = dispatcher;
        world.Address = web.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.First();
    }

    /// <summary>The address that clients put before each path.</summary>
    public string Address => World.Address;
    public string ContentAddress => Address + ContentFiles.Address;

    /// <summary>The masks that a client of this server needs.</summary>
    public WireMasks Masks => World.Masks;
    public World World { get; }

    /// <summary>Lets tests change what the server answers; see <see cref="Interference"/>.</summary>
    public Func<ApiName, Interference?>? Interfere
    {
        get => dispatcher.Interfere;
        set => dispatcher.Interfere = value;
    }

    /// <summary>Endpoints that no feature answers yet.</summary>
    public IReadOnlyCollection<ApiName> Missing => dispatcher.Missing;

    /// <summary>
    /// The exceptions that features have thrown so far. The client sees an ordinary refusal or nothing of them, so tests check this list.
    /// </summary>
    public IReadOnlyCollection<Exception> Faults => World.Faults;

    /// <summary>Runs work for a player as a request would, and saves the changes. Tests prepare their players with it.</summary>
    public T Arrange<T>(Player player, Func<Call, T> work) => World.Transact(() => work(World.CallOf(player)));

    /// <inheritdoc cref="Arrange{T}"/>
    public void Arrange(Player player, Action<Call> work) => Arrange(player, call =>
        {
            work(call);
            return true;
        });

    /// <summary>Creates the account of somebody who plays on another device.</summary>
    public Player AddAccount(long platformId) => World.Transact(() => World.CallOf(null).NewAccount(platformId));

    /// <summary>
    /// Says who plays on this machine. From now on nobody else can open an account: other programs could fill the world with them.
    /// </summary>
    /// <param name="inherits">
    /// Whether they get the world's only account if they have none, because their settings were lost. No client can ask for this.
    /// </param>
    public void SetLocalPlayer(long platformId, bool inherits) =>
        World.Transact(() =>
        {
            World.Accounts.Newcomer = platformId;
            if (inherits)
                World.Accounts.GiveOnlyOneTo(platformId);
            return true;
        });

    /// <exception cref="UnplayableWorldException">The world can't be opened, and the player can do something about it.</exception>
    /// <exception cref="IOException">Another game plays in the world.</exception>
    public static async Task<GameServer> Start(ServerOptions options)
    {
        World world;
        try
        {
            world = new World(options);
        }
        catch (Exception error) when (UnplayableWorldException.Of(error, options.WorldFile) is { } told && told != error)
        {
            throw told;
        }
        try
        {
            return await Listen(world, options);
        }
        catch
        {
            // If it stayed open, the next try would find it in use by another game.
            world.Dispose();
            throw;
        }
    }

    static async Task<GameServer> Listen(World world, ServerOptions options)
    {
        var dispatcher = new Dispatcher(world);
        WebApplicationBuilder builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.Services.AddSingleton<IHostLifetime, GuestLifetime>();
        builder
            .WebHost.UseKestrelCore()
            // There are few requests at a time. Passing each one on between threads would make it wait for processors that are drawing.
            .UseSockets(sockets => sockets.UnsafePreferInlineScheduling = true)
            .ConfigureKestrel(kestrel => kestrel.Listen(IPAddress.Loopback, options.Port));
        WebApplication web = builder.Build();
        // Three kinds of requests need no router, which would cost megabytes of memory and time at the start.
        web.Run(context =>
            // Refuses web pages whose own host name resolves to this machine.
            context.Request.Host.Host != $"{IPAddress.Loopback}"
                ? Refuse(context)
            : HttpMethods.IsPost(context.Request.Method) ? dispatcher.Serve(context)
            : context.Request.Path.StartsWithSegments(ContentFiles.Address, out PathString file)
                ? ContentFiles.Answer(options.ContentFolder, file).ExecuteAsync(context)
            : Pages.Answer(context, world)
        );
        await web.StartAsync();
        return new GameServer(web, world, dispatcher);
    }

    static Task Refuse(HttpContext context)
    {
        context.Response.StatusCode = StatusCodes.Status421MisdirectedRequest;
        return Task.CompletedTask;
    }

    public async ValueTask DisposeAsync()
    {
        await web.DisposeAsync();
        World.Dispose();
    }
}
