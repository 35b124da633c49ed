using System.Text.Json;

namespace VEM.Network;

/// <summary>Calls: what comes back, and what it means.</summary>
public static partial class HttpClient
{
    const int SuccessCode = 1000;

    /// <summary>A refusal after which the player goes on from the title.</summary>
    const int BackToTitleCode = 2002;

    /// <summary>A refusal after which the game goes on.</summary>
    internal const int NoticeCode = 6003;

    static readonly NetworkResult noAnswer = new(ResultType.Error, -1);

    /// <summary>Calls the server and keeps the answer in <see cref="RepositoryClient"/>.</summary>
    /// <returns>None when the player has been told of a failure.</returns>
    public static async Task<NetworkResult?> Post<TRequest, TResult>(
        ApiName apiName,
        TRequest requestBody,
        bool useErrorHandling,
        Action? onSuccess = null,
        Action? onError = null
    )
        where TRequest : IRequest
        where TResult : class, IResult
    {
        if (await Call(apiName, requestBody) is not { } request)
            return null;
        NetworkResult result = ProcessCommon(request, out string json);
        // A notice's answer tells what has become of the player's data, and a battle's results are shown whatever happens.
        bool isAnswered =
            result.Type == ResultType.Success
            || (result.Type != ResultType.Error && (result.Code == NoticeCode || apiName == ApiName.BattleEnd));
        // An empty one must not take the place of what the server has told before.
        bool isMereNotice = isAnswered && result.Code == NoticeCode && !HasResult(json);
        if (isAnswered && !isMereNotice && !Keep<TResult>(apiName, json))
            (isAnswered, result) = (false, noAnswer);
        Log(result, request);
        (isAnswered ? onSuccess : onError)?.Invoke();

        if (!useErrorHandling || result.Type == ResultType.Success || (isAnswered && result.Code != NoticeCode))
            return result;
        await (isAnswered ? ShowErrorMessage(result) : OnError(result, offersUpdate: true));
        return null;
    }

    /// <summary>Calls the server for an answer that is nothing but the envelope.</summary>
    /// <returns>None when the player has been told of a failure.</returns>
    public static async Task<NetworkResult?> Post<TRequest>(ApiName apiName, TRequest requestBody, bool useErrorHandling)
        where TRequest : IRequest
    {
        if (await Call(apiName, requestBody) is not { } request)
            return null;
        NetworkResult result = ProcessCommon(request, out _);
        Log(result, request);
        if (!useErrorHandling || result.Type == ResultType.Success)
            return result;
        await OnError(result, offersUpdate: false);
        return null;
    }

    /// <summary>Calls the server for an answer without the envelope.</summary>
    /// <returns>Whether there is one.</returns>
    public static async Task<bool> SimplePost<TRequest, TResult>(
        ApiName apiName,
        TRequest requestBody,
        bool useErrorHandling,
        Action? onSuccess = null,
        Action? onError = null
    )
        where TRequest : IRequest
        where TResult : class, IResult
    {
        if (await Call(apiName, requestBody) is not { } request)
            return false;
        bool isAnswered = request.Outcome == WebOutcome.Success && Keep<TResult>(apiName, request.Text);
        (isAnswered ? onSuccess : onError)?.Invoke();
        if (isAnswered)
            return true;
        Log(noAnswer, request);
        if (useErrorHandling)
            await OnError(noAnswer, offersUpdate: false);
        return false;
    }

    /// <returns>None when the client has started anew meanwhile: the answer is for a game that is over.</returns>
    static async Task<WebRequest?> Call<TRequest>(ApiName apiName, TRequest requestBody)
        where TRequest : IRequest
    {
        int start = Restarts;
        WebRequest request = await SendRequest(apiName, requestBody);
        return start == Restarts ? request : null;
    }

    static bool HasResult(string json)
    {
        using JsonDocument answer = JsonDocument.Parse(json);
        return answer.RootElement.TryGetProperty("result", out _);
    }

    static bool Keep<TResult>(ApiName apiName, string answer)
        where TResult : class, IResult
    {
        try
        {
            RepositoryClient.Add(apiName, ResponseToJson<TResult>(answer, out _));
            return true;
        }
        catch (JsonException error)
        {
            VEMDebug.LogError(error.Message);
            return false;
        }
    }

    /// <summary>Takes over an answer's tokens and envelope, and says what it means.</summary>
    /// <param name="json">The answer unmasked.</param>
    static NetworkResult ProcessCommon(WebRequest request, out string json)
    {
        json = "";
        if (request.Outcome != WebOutcome.Success)
            return noAnswer;
        CommonRepository common;
        try
        {
            common = ResponseToJson<CommonRepository>(request.Text, out json);
        }
        catch (JsonException error)
        {
            VEMDebug.LogError(error.Message);
            return noAnswer;
        }
        if (
            request.ResponseHeaders.TryGetValue(Service.AccessTokenName, out string? accessToken)
            && request.ResponseHeaders.TryGetValue(Service.GameTokenName, out string? gameToken)
        )
            SetToken(accessToken, gameToken);
        RepositoryClient.Add(ApiName.Common, common);
        return Classify(common);
    }

    static NetworkResult Classify(CommonRepository common)
    {
        if (common.maint_data.maint_flg == 1 && !SceneController.CheckMaintenance)
            return new(ResultType.Maintenacce, common.code, "メンテナンスに入りました。");
        if (IsVersionUp(common.pfm_data.min_app_ver) && !SceneController.CheckMaintenance)
            return new(ResultType.VersionUp, common.code, "最新のバージョンが公開されています。\r\n更新をお願いいたします。");
        if (common.code != SuccessCode)
            return new(ResultType.Invalid, common.code, common.error_msg);
        bool hasNewAssets = IsAssetVersionCheck(common.pfm_data.asset_hash) && !SceneController.BeforeReceiptAssetHash;
        return hasNewAssets || common.is_not_received_login_bonus >= 1
            ? new(ResultType.AssetUpdate, common.code, "データが更新されました。 \r\nタイトルへ戻ります。")
            : new(ResultType.Success, common.code);
    }

    /// <summary>Whether the server asks for a newer application than this one.</summary>
    public static bool IsVersionUp(string? min_ver)
    {
        if (string.IsNullOrEmpty(min_ver))
            return false;
        foreach (var (least, own) in min_ver.Split('.').Zip(Application.Version.Split('.')))
        {
            int difference = Number(least).CompareTo(Number(own));
            if (difference != 0)
                return difference > 0;
        }
        return false;
    }

    static int Number(string text) => int.TryParse(text, out int number) ? number : 0;

    /// <summary>Whether the server's assets are newer than those that the player has.</summary>
    public static bool IsAssetVersionCheck(string? version) =>
        int.TryParse(version, out int newest) && GameManager.Existing?.AssetVersion < newest;

    // Neither bodies nor tokens: a log may be seen by others.
    static void Log(NetworkResult result, WebRequest request) =>
        VEMDebug.Log($"{request.Address}: {request.Outcome} {request.Error} {result}");
}
