using System.Text.Json;
using VEM.Network.Domain;

namespace VEM.Server.Tests;

/// <summary>
/// Sends a player's requests directly to their endpoints, either to keep their effects or only to try them, and records faults.
/// </summary>
sealed class Rehearsal(World world, Player player)
{
    /// <summary>More than any daily limit allows. A request that is still free after this number of times would be free for ever.</summary>
    const int MostGifts = 30;

    /// <summary>What the player has between trials; null if it must be counted again.</summary>
    Holdings? atRest;

    public IReadOnlyDictionary<ApiName, EndpointTable.Endpoint> Endpoints { get; } = new EndpointTable(world.Features).All;

    /// <summary>The first fault of each kind at each endpoint.</summary>
    public Dictionary<(ApiName, string), string> Faults { get; } = [];

    public T Arrange<T>(Func<Call, T> work)
    {
        atRest = null;
        return world.Transact(() => work(world.CallOf(player)));
    }

    public void Arrange(Action<Call> work) =>
        Arrange(call =>
        {
            work(call);
            return true;
        });

    public void Fail(Errand errand, string fault, object detail) => Faults.TryAdd((errand.Name, fault), $"{errand}\n  {fault}: {detail}");

    /// <returns>The answer, or null if the server has refused.</returns>
    public object? Keep(Errand errand)
    {
        atRest = null;
        return Watch(errand, _ => Play(errand));
    }

    /// <summary>
    /// Sends a request twice, and then repeats it as long as it brings something for nothing. Everything is undone afterwards, and every
    /// trial has the same random numbers.
    /// </summary>
    /// <returns>The change that the first request would make, or null if it is refused.</returns>
    public Holdings? Try(Errand errand)
    {
        Holdings? first = null;
        Undo(errand, call =>
        {
            Holdings held = errand.Prepare is null ? atRest ??= Holdings.Of(call) : Holdings.Of(call);
            Holdings latest = first = Measure(call, errand, ref held);
            for (int times = 1; times == 1 || (latest.IsGift && times < MostGifts); times++)
                latest = Measure(call, errand, ref held);
            if (latest.IsGift && !IsMeantToBeFree(errand))
                Fail(errand, "gives for nothing without end", latest);
        });
        return first;
    }

    /// <summary>
    /// Returns whether the request starts the battle against a world raid's last boss. This battle needs no ticket, and each win brings a
    /// little, because every player is meant to join in.
    /// </summary>
    static bool IsMeantToBeFree(Errand errand) =>
        errand.Name == ApiName.BattleStart
        && EventTable.FindStage(long.Parse($"{errand.Body["stage_id"]}")) is { Event.Kind: EventKind.WorldRaid, Cost: null };

    /// <returns>The answer that the request would get, or null if it is refused.</returns>
    public object? Peek(Errand errand)
    {
        object? answer = null;
        Undo(errand, _ => answer = Send(errand));
        return answer;
    }

    void Undo(Errand errand, Action<Call> work)
    {
        Chance own = world.Chance;
        world.Chance = new Chance(seed: 1);
        Watch(errand, call =>
        {
            work(call);
            throw new Refusal("Only a trial.");
        });
        world.Chance = own;
    }

    Holdings Measure(Call call, Errand errand, ref Holdings held)
    {
        Holdings before = held;
        Play(errand);
        return (held = Holdings.Of(call)).Since(before);
    }

    object? Watch(Errand errand, Func<Call, object> work)
    {
        try
        {
            return world.Transact(() =>
            {
                Call call = world.CallOf(player);
                errand.Prepare?.Invoke(call);
                return work(call);
            });
        }
        catch (Refusal) { }
        catch (Exception error)
        {
            Fail(errand, error.GetType().Name, string.Join('\n', $"{error}".Split('\n').Take(8)));
        }
        return null;
    }

    /// <summary>Sends a request. If this starts a battle, the battle is won.</summary>
    object Play(Errand errand)
    {
        object answer = Send(errand);
        if (answer is BattleStartResultEntity start)
            Send(Errand.Of(ApiName.BattleEnd, Examples.Victory(start)));
        return answer;
    }

    /// <summary>Sends a request. Its effects stay, unless the caller undoes them.</summary>
    public object Send(Errand errand)
    {
        Call call = world.Accounts.All.Contains(player) ? world.CallOf(player) : throw Refusal.NotSignedIn();
        EndpointTable.Endpoint endpoint = Endpoints[errand.Name];
        // Don't return null for an endpoint without a result: null means a refusal.
        object answer = endpoint.Answer(call, Read(errand, endpoint.Request)).Result ?? new EmptyRepository();
        foreach (IEnvelopePart part in call.IsSignedIn ? world.Features.All<IEnvelopePart>() : [])
            part.Fill(call, new CommonRepository());
        return answer;
    }

    static object Read(Errand errand, Type record)
    {
        try
        {
            return WireJson.Read(errand.Body.ToJsonString(), record);
        }
        catch (JsonException)
        {
            throw Refusal.Unreadable();
        }
    }
}
