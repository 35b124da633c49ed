using Microsoft.Data.Sqlite;
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Everything that the server knows: its tables, its accounts, and its time.</summary>
public sealed class World : IDisposable
{
    readonly WorldFile file;
    readonly List<IEnvelopePart> envelopeParts;

    internal World(ServerOptions options)
    {
        Options = options;
        file = new WorldFile(options.WorldFile);
        State = new ServerState(file);
        Accounts = new Accounts(this, file);
        Masks = State.Get<ServerSecrets>().Masks;
        State.Save();
        envelopeParts =
        [
            .. typeof(World)
                .Assembly.GetTypes()
                .Where(type => type.IsClass && type.IsAssignableTo(typeof(IEnvelopePart)))
                .Select(type => (IEnvelopePart)Activator.CreateInstance(type)!),
        ];
    }

    public ServerOptions Options { get; }
    public ServerState State { get; }
    public Accounts Accounts { get; }
    public WireMasks Masks { get; }
    public DateTimeOffset Now => Options.Time.GetLocalNow();

    internal Change Begin() => new(file.Begin(), State);

    internal void Fill(CommonRepository envelope, Player? player)
    {
        envelope.server_time = (int)Now.ToUnixTimeSeconds();
        envelope.pfm_data.asset_hash = "1";
        envelope.pfm_data.rating = "g";
        if (player is null)
            return;
        foreach (IEnvelopePart part in envelopeParts)
            part.Fill(envelope, player, this);
    }

    public void Dispose() => file.Dispose();
}

/// <summary>What one request changes: all of it is kept, or nothing.</summary>
sealed class Change(SqliteTransaction transaction, ServerState state) : IDisposable
{
    bool kept;

    public void Keep(Player? player)
    {
        player?.Save();
        state.Save();
        transaction.Commit();
        kept = true;
    }

    public void Dispose()
    {
        if (!kept)
            state.Forget();
        transaction.Dispose();
    }
}

/// <summary>Made once for each world.</summary>
sealed class ServerSecrets
{
    public WireMasks Masks { get; set; } = WireMasks.Make();
}
