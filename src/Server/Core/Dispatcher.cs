using System.Diagnostics;
using System.Text;
using System.Text.Json;
using Microsoft.AspNetCore.Http;
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Takes requests apart, lets their features answer, and puts the answers together. One request at a time changes the world.</summary>
sealed class Dispatcher
{
    const string AccessHeader = "X-Access-Token";
    const string GameHeader = "X-Game-Token";

    readonly Dictionary<string, ApiName> names;
    readonly EndpointTable table;
    readonly SemaphoreSlim turn = new(1);

    public Dispatcher(World world, EndpointTable table)
    {
        World = world;
        this.table = table;
        var paths = new ApiDictionary();
        names = ApiDictionary.All.Where(name => !ApiDictionary.IsPage(name)).ToDictionary(name => paths.GetApiPath(name)!);
        Missing = [.. names.Values.Where(name => !table.All.ContainsKey(name)).Order()];
        if (Missing.Count > 0)
            Trace.TraceInformation($"Not answered yet: {string.Join(", ", Missing)}");
    }

    public World World { get; }
    public IReadOnlyCollection<ApiName> Missing { get; }
    public Func<ApiName, Interference?>? Interfere { get; set; }

    public async Task Answer(HttpContext context)
    {
        if (!names.TryGetValue(context.Request.Path.Value ?? "", out ApiName name))
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        using var reader = new StreamReader(context.Request.Body, Encoding.UTF8);
        string body = await reader.ReadToEndAsync(context.RequestAborted);
        Interference? change = Interfere?.Invoke(name);
        if (change is { BreakOff: true })
        {
            context.Abort();
            return;
        }
        await turn.WaitAsync(context.RequestAborted);
        string answer;
        try
        {
            answer = Answer(name, body, context, change);
        }
        finally
        {
            turn.Release();
        }
        context.Response.StatusCode = change?.Status ?? StatusCodes.Status200OK;
        context.Response.ContentType = "application/json; charset=utf-8";
        await context.Response.Body.WriteAsync(Encoding.UTF8.GetBytes(change?.Body ?? BodyMask.Apply(answer, World.Masks.Request)));
    }

    string Answer(ApiName name, string body, HttpContext context, Interference? change)
    {
        string access = context.Request.Headers[AccessHeader].ToString();
        string game = context.Request.Headers[GameHeader].ToString();
        var call = new Call(World, World.Accounts.FindPlayer(access, game));
        var envelope = new CommonRepository();
        object? result = null;
        using (Change transaction = World.Begin())
        {
            try
            {
                result = Handle(name, body, call);
                transaction.Keep(call.Player);
                envelope.code = 1000;
                envelope.mission_data = call.Progress;
            }
            catch (Refusal refusal)
            {
                envelope.code = refusal.Code;
                envelope.error_msg = refusal.Message;
                call.Player?.Forget();
            }
            catch (Exception error)
            {
                Trace.TraceError($"{name}: {error}");
                envelope.code = Refusal.Plain;
                envelope.error_msg = "サーバーでエラーが発生しました。";
                call.Player?.Forget();
            }
        }
        World.Fill(envelope, call.Player);
        change?.Envelope?.Invoke(envelope);
        context.Response.Headers[AccessHeader] = call.Player?.AccessToken ?? access;
        context.Response.Headers[GameHeader] = call.Player?.GameToken ?? game;
        return Join(envelope, result);
    }

    object Handle(ApiName name, string body, Call call)
    {
        if (!table.All.TryGetValue(name, out EndpointTable.Endpoint? endpoint))
            throw new Refusal("この機能は準備中です。", Refusal.NoticeOnly);
        if (!endpoint.IsOpen && call.Player is null)
            throw new Refusal("ログインの有効期限が切れました。\nタイトルへ戻ります。", Refusal.BackToTitle);
        object request;
        try
        {
            request = WireJson.Read(Unmask(body), endpoint.Request);
        }
        catch (JsonException)
        {
            throw new Refusal("通信内容を読み取れませんでした。");
        }
        return endpoint.Handle(call, request);
    }

    string Unmask(string body)
    {
        if (body == "{}")
            return body;
        using JsonDocument wrapper = JsonDocument.Parse(body);
        if (wrapper.RootElement.ValueKind != JsonValueKind.Object || !wrapper.RootElement.TryGetProperty("enc", out JsonElement masked))
            throw new JsonException("The body is not wrapped.");
        return BodyMask.Apply(masked.GetString() ?? "", World.Masks.Request);
    }

    /// <summary>The envelope's keys and the answer's stand side by side in one object.</summary>
    static string Join(CommonRepository envelope, object? result)
    {
        string head = WireJson.Write(envelope);
        string tail = result is null ? "{}" : WireJson.Write(result);
        return tail == "{}" ? head : $"{head[..^1]},{tail[1..]}";
    }
}
