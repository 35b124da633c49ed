using VEM.Network.Domain;

namespace VEM.Server;

sealed class HomeEndpoints : IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On(ApiName.HomeData, Show);
        table.On<HomeUnlockVoiceRequestEntity, HomeUnlockVoiceRepository>(ApiName.HomeUnlockVoice, Hear);
    }

    static HomeDataRepository Show(Call call)
    {
        var answer = new HomeDataRepository();
        foreach (IHomePart part in call.World.Features.All<IHomePart>().OrderBy(part => part.Order))
            part.Fill(call, answer.result);
        return answer;
    }

    static HomeUnlockVoiceRepository Hear(Call call, HomeUnlockVoiceRequestEntity request)
    {
        if (!HomeCharacters.Knows(call, request.voice_id))
            throw Refusal.Notice("そのボイスは記録できません。");
        call.Player.Get<HomeVoiceBook>().Ids.Add(request.voice_id);
        return new HomeUnlockVoiceRepository();
    }
}
