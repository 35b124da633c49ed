using VEM.Network.Domain;

namespace VEM.Server;

sealed class TutorialDrawEndpoints : IEndpoints
{
    static GachaTrade Trade => GachaTable.Tutorial.Trades.Single();

    public void Add(EndpointTable table)
    {
        table.On(ApiName.TutorialGachaGet, Waiting);
        table.On(ApiName.TutorialGachaExec, Redraw);
        table.On(ApiName.TutorialGachaFix, Fix);
    }

    static GachaExecutionResultEntity Waiting(Call call) =>
        call.IsAtTutorialGacha() && call.Player.Get<TutorialDrawBook>().Results is { Length: > 0 } results
            ? Drawn.Tell(call, results, call.TutorialGacha(), Trade)
            : new GachaExecutionResultEntity();

    // A player who quits after accepting the result, but before the tutorial's next step, sends this request again: the result stays.
    static GachaExecutionResultEntity Redraw(Call call)
    {
        if (!call.IsAtTutorialGacha())
            throw Refusal.Notice("このガチャは開催されていません。");
        var draw = call.Player.Get<TutorialDrawBook>();
        if (!draw.IsFixed)
            draw.Results = Drawn.Foresee(call, call.TutorialGacha().Roll(Trade));
        return Waiting(call);
    }

    static void Fix(Call call)
    {
        var draw = call.Player.Get<TutorialDrawBook>();
        if (draw.Results.Length == 0)
            throw Refusal.Notice("確定できるガチャの結果がありません。");
        if (!draw.IsFixed)
            DrawEndpoints.Give(call, GachaTable.Tutorial, Trade, [.. draw.Results.Select(result => result.Character)]);
        draw.IsFixed = true;
    }
}
