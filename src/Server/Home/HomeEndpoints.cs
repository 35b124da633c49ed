/*
 * Answers the home screen's request by letting each IHomePart write into one shared result, in
 * rising Order, and records a heard voice line only once HomeCharacters.Knows has accepted it.
 */
using VEM.Network.Domain;

namespace VEM.Server;

sealed class HomeEndpoints : IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On(ApiName.HomeData, Show);
        table.On<HomeUnlockVoiceRequestEntity>(ApiName.HomeUnlockVoice, Hear);
    }

    static HomeDataResultEntity Show(Call call)
    {
        var answer = new HomeDataResultEntity();
        foreach (IHomePart part in call.World.Features.All<IHomePart>().OrderBy(part => part.Order))
            part.Fill(call, answer);
        return answer;
    }

    static void Hear(Call call, HomeUnlockVoiceRequestEntity request)
    {
        if (!HomeCharacters.Knows(call, request.voice_id))
            throw Refusal.Notice("そのボイスは記録できません。");
        // Ids is a set, so hearing a line again changes nothing.
        call.Player.Get<HomeVoiceBook>().Ids.Add(request.voice_id);
    }
}
