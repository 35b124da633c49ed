using System.Text.Json;
using VEM.Network.Domain;

namespace VEM.Server.Tests;

/// <summary>Sends a player's requests straight to their endpoints, for good or on trial, and notes what must never happen.</summary>
sealed class Rehearsal(World world, Player player)
{
    /// <summary>No day's count lasts so long: what is still given for nothing by then is given for ever.</summary>
    const int MostGifts = 30;

    /// <summary>What the player holds between trials.</summary>
    Holdings? atRest;

    public IReadOnlyDictionary<ApiName, EndpointTable.Endpoint> Endpoints { get; } = new EndpointTable(world.Features).All;

    /// <summary>The first of each kind at each endpoint.</summary>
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

    /// <returns>The answer; none for a refusal.</returns>
    public object? Keep(Errand errand)
    {
        atRest = null;
        return Watch(errand, _ => Play(errand));
    }

    /// <summary>Sends it twice, and as long as it brings something for nothing. All is undone, and every trial has the same luck.</summary>
    /// <returns>What the first sending would change; none for a refusal.</returns>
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

    /// <summary>Everybody is to join in against a world raid's last boss: it takes no ticket, and each win brings a trifle.</summary>
    static bool IsMeantToBeFree(Errand errand) =>
        errand.Name == ApiName.BattleStart
        && EventTable.FindStage(long.Parse($"{errand.Body["stage_id"]}")) is { Event.Kind: EventKind.WorldRaid, Cost: null };

    /// <returns>What would be answered; none for a refusal.</returns>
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

    /// <summary>A battle that it opens is won.</summary>
    object Play(Errand errand)
    {
        object answer = Send(errand);
        if (answer is BattleStartResultEntity start)
            Send(Errand.Of(ApiName.BattleEnd, Examples.Victory(start)));
        return answer;
    }

    /// <summary>Inside a trial or a keeping.</summary>
    public object Send(Errand errand)
    {
        Call call = world.Accounts.All.Contains(player) ? world.CallOf(player) : throw Refusal.NotSignedIn();
        EndpointTable.Endpoint endpoint = Endpoints[errand.Name];
        // Null would mean a refusal.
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
