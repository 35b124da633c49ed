using System.Text.Json;
using VEM.Network.Domain;

namespace VEM.Server.Tests;

/// <summary>Sends a player's requests straight to their endpoints, for good or on trial, and notes what must never happen.</summary>
sealed class Rehearsal(World world, Player player)
{
    /// <summary>No day's count lasts so long: what is still given for nothing by then is given for ever.</summary>
    const int MostGifts = 30;

    public IReadOnlyDictionary<ApiName, EndpointTable.Endpoint> Endpoints { get; } = new EndpointTable(world.Features).All;

    /// <summary>The first of each kind at each endpoint.</summary>
    public Dictionary<(ApiName, string), string> Faults { get; } = [];

    public T Arrange<T>(Func<Call, T> work) => world.Transact(() => work(world.CallOf(player)));

    public void Fail(Errand errand, string fault, object detail) => Faults.TryAdd((errand.Name, fault), $"{errand}\n  {fault}: {detail}");

    /// <returns>The answer; none for a refusal.</returns>
    public object? Keep(Errand errand) =>
        Watch(errand, call =>
        {
            errand.Prepare(call);
            return Play(errand);
        });

    /// <summary>Sends it twice, and as long as it brings something for nothing. All is undone, and every trial has the same luck.</summary>
    /// <returns>What the first sending would change; none for a refusal.</returns>
    public Holdings? Try(Errand errand)
    {
        Chance own = world.Chance;
        world.Chance = new Chance(seed: 1);
        Holdings? change = null;
        Watch(errand, call =>
        {
            errand.Prepare(call);
            Holdings latest = change = Measure(call, errand);
            for (int times = 1; times == 1 || (latest.IsGift && times < MostGifts); times++)
                latest = Measure(call, errand);
            if (latest.IsGift)
                Fail(errand, "gives for nothing without end", latest);
            throw new Refusal("Only a trial.");
        });
        world.Chance = own;
        return change;
    }

    Holdings Measure(Call call, Errand errand)
    {
        Holdings before = Holdings.Of(call);
        Play(errand);
        return Holdings.Of(call).Since(before);
    }

    object? Watch(Errand errand, Func<Call, object> work)
    {
        try
        {
            return Arrange(work);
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
        if (answer is BattleStartRepository start)
            Send(Errand.Of(ApiName.BattleEnd, Examples.Victory(start.result)));
        return answer;
    }

    /// <summary>Inside a trial or a keeping.</summary>
    public object Send(Errand errand)
    {
        Call call = world.Accounts.All.Contains(player) ? world.CallOf(player) : throw Refusal.NotSignedIn();
        EndpointTable.Endpoint endpoint = Endpoints[errand.Name];
        object answer = endpoint.Answer(call, Read(errand, endpoint.Request));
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
