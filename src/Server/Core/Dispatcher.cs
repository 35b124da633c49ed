/*
 * Carries a request from its path to the written answer. Serve finds the name, reads the body and
 * hands both to Reply, which runs the handler and composes the answer in one transaction; a
 * refusal or crash leads to Refuse, which composes an error envelope in a new transaction. Send
 * then writes the bytes. Requests share the spare buffer: Compose takes it out and Serve puts one
 * back once the answer is sent.
 */
using System.Buffers;
using System.Diagnostics;
using System.Text;
using System.Text.Json;
using Microsoft.AspNetCore.Http;
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Reads requests, calls the features' handlers and writes the answers.</summary>
sealed class Dispatcher
{
    readonly World world;
    readonly Dictionary<string, ApiName> names;
    readonly EndpointTable table;

    /// <summary>
    /// The largest buffer of an answer so far, for reuse. A tower's floors take a megabyte, and allocating it takes longer than
    /// filling it.
    /// </summary>
    ArrayBufferWriter<byte>? spare;

    sealed record Request(ApiName Name, string Body, Tokens Tokens, Interference? Change);

    /// <summary>
    /// The buffer belongs to this answer until it has been sent; only then may another request use
    /// it.
    /// </summary>
    sealed record Answer(ArrayBufferWriter<byte> Json, Tokens Tokens);

    public Dispatcher(World world)
    {
        this.world = world;
        table = new EndpointTable(world.Features);
        var paths = new ApiDictionary();
        // Pages are left out, so their paths get the 404 of Serve. Two names with the same path
        // would make the constructor throw.
        names = ApiDictionary.All.Where(name => !ApiDictionary.IsPage(name)).ToDictionary(name => paths.GetApiPath(name)!);
        // Names that have a path but no endpoint. They are still accepted by Serve, and Handle
        // answers them with a notice.
        Missing = [.. names.Values.Where(name => !table.All.ContainsKey(name)).Order()];
    }

    public IReadOnlyCollection<ApiName> Missing { get; }
    public Func<ApiName, Interference?>? Interfere { get; set; }

    public async Task Serve(HttpContext context)
    {
        if (!names.TryGetValue(context.Request.Path.Value ?? "", out ApiName name))
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        using var reader = new StreamReader(context.Request.Body, Encoding.UTF8);
        string body = await reader.ReadToEndAsync(context.RequestAborted);
        Interference? change = Interfere?.Invoke(name);
        // Breaks the connection before the handler runs, so the request changes nothing.
        if (change is { BreakOff: true })
        {
            context.Abort();
            return;
        }
        var tokens = new Tokens(
            context.Request.Headers[TokenHeader.Access].ToString(),
            context.Request.Headers[TokenHeader.Game].ToString()
        );
        Answer answer;
        Task sent;
        // Writing an answer belongs to the work: it only waits if the client is slow to read a long one.
        using (world.Options.BeginWork())
        {
            // Runs the handler to its end, so the transaction is over before the first byte is
            // sent.
            answer = Reply(new Request(name, body, tokens, change));
            sent = Send(answer, change, context.Response);
        }
        await sent;
        // Must follow the await, since Send reads straight from this buffer. Resetting the count
        // empties it but keeps its capacity. The larger buffer stays: one of 1 MB replaces one of
        // 200 KB, but not the reverse. While another request has the spare, the field is null and
        // any buffer with capacity is put back.
        answer.Json.ResetWrittenCount();
        if (answer.Json.Capacity > (spare?.Capacity ?? 0))
            spare = answer.Json;
    }

    Task Send(Answer answer, Interference? change, HttpResponse response)
    {
        response.StatusCode = change?.Status ?? StatusCodes.Status200OK;
        response.ContentType = "application/json; charset=utf-8";
        response.Headers[TokenHeader.Access] = answer.Tokens.Access;
        response.Headers[TokenHeader.Game] = answer.Tokens.Game;
        // A replacement body goes out as it is, without the mask that a composed answer gets.
        return change?.Body is { } other
            ? response.WriteAsync(other)
            : BodyMask.Write(answer.Json.WrittenMemory, world.Masks.Request, response.Body);
    }

    /// <summary>Writes the answer inside the transaction: when that fails, no change is saved.</summary>
    Answer Reply(Request request)
    {
        try
        {
            return world.Transact(() =>
            {
                // Accounts that match no tokens give a call without a player; Handle decides
                // whether the endpoint allows that.
                Call call = world.CallOf(world.Accounts.Find(request.Tokens));
                EndpointTable.Answer result = Handle(request, call);
                return Compose(request, call, new CommonRepository { code = AnswerCode.Success, mission_data = call.Progress }, result);
            });
        }
        catch (Refusal refusal)
        {
            return Refuse(request, refusal);
        }
        catch (Exception error)
        {
            return Refuse(request, Crashed(request, error));
        }
    }

    /// <summary>
    /// Needs its own transaction, because the one of the handler has ended with the exception. The
    /// account is looked up again so that the envelope can still be filled for the player. If that
    /// fails too, the answer is composed without a player.
    /// </summary>
    Answer Refuse(Request request, Refusal refusal)
    {
        try
        {
            return world.Transact(() => Tell(world.Accounts.Find(request.Tokens), refusal));
        }
        catch (Exception error)
        {
            // Reading the account itself fails.
            return Tell(null, Crashed(request, error));
        }

        Answer Tell(Player? player, Refusal why) =>
            Compose(request, world.CallOf(player), new CommonRepository { code = why.Code, error_msg = why.Message }, result: null);
    }

    Refusal Crashed(Request request, Exception error)
    {
        // A world that can't be played gets its own message and only a warning in the trace; other
        // errors are reported in full, while the client gets a general text.
        if (UnplayableWorldException.Of(error, world.Options.WorldFile) is { } told)
        {
            Trace.TraceWarning($"{request.Name}: {error.Message}");
            return new Refusal(told.Message);
        }
        world.Report($"{request.Name}", error);
        return new Refusal("サーバーでエラーが発生しました。");
    }

    /// <summary>
    /// The order decides which refusal wins: an imposed one first, then a missing endpoint, then a
    /// missing sign-in. The body is read last, so an unreadable one is noticed only after these.
    /// </summary>
    EndpointTable.Answer Handle(Request request, Call call)
    {
        if (request.Change?.Refusal is { } refusal)
            throw refusal;
        if (!table.All.TryGetValue(request.Name, out EndpointTable.Endpoint? endpoint))
            throw Refusal.Notice("この機能は準備中です。");
        if (!endpoint.IsOpen && !call.IsSignedIn)
            throw Refusal.NotSignedIn();
        return endpoint.Answer(call, Read(request.Body, endpoint.Request));
    }

    object Read(string body, Type record)
    {
        try
        {
            // An empty object arrives unmasked and is read directly; any other body is an envelope
            // whose enc field holds the masked JSON. Failures of parsing or unmasking of the
            // caught types become a refusal, so they aren't reported as crashes.
            return WireJson.Read(body == "{}" ? body : Unmask(body), record);
        }
        catch (Exception error) when (error is JsonException or ArgumentException)
        {
            throw Refusal.Unreadable();
        }
    }

    string Unmask(string body) => BodyMask.Apply(WireJson.Read<encrptionData>(body).enc, world.Masks.Request);

    /// <summary>Writes the envelope and the result into one JSON object.</summary>
    Answer Compose(Request request, Call call, CommonRepository envelope, EndpointTable.Answer? result)
    {
        envelope.server_time = unchecked((int)call.Now.ToUnixTimeSeconds());
        envelope.pfm_data.asset_hash = "1";
        envelope.pfm_data.rating = "g";
        // The parts describe the player's state, so they run after the handler and are skipped
        // when nobody is signed in.
        foreach (IEnvelopePart part in call.IsSignedIn ? world.Features.All<IEnvelopePart>() : [])
            part.Fill(call, envelope);
        // Comes after everything else has been filled in, so that an interference can override any
        // of it.
        request.Change?.Envelope?.Invoke(envelope);
        // Takes the spare in one atomic step, so two requests can't write into the same buffer;
        // the one that finds null allocates its own.
        ArrayBufferWriter<byte> json = Interlocked.Exchange(ref spare, null) ?? new();
        WireJson.Write(json, envelope, result?.Type, result?.Result);
        // After a sign-in the answer carries the new tokens; otherwise the client gets back those
        // it sent.
        return new Answer(json, call.NewTokens ?? request.Tokens);
    }
}
