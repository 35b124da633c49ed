using System.Text.Json;

namespace VEM.Network;

/// <summary>Sends calls and interprets their answers.</summary>
public static partial class HttpClient
{
    const int SuccessCode = 1000;

    /// <summary>An error after which the player returns to the title.</summary>
    const int BackToTitleCode = 2002;

    /// <summary>An error after which the game continues.</summary>
    internal const int NoticeCode = 6003;

    static readonly NetworkResult noAnswer = new(ResultType.Error, -1);

    /// <summary>Calls the server and keeps the answer in <see cref="RepositoryClient"/>.</summary>
    /// <returns>Null after a failure. The player has been told of it.</returns>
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
        // A notice's answer holds the player's new data, and a battle's result is shown in any case.
        bool isAnswered =
            result.Type == ResultType.Success
            || (result.Type != ResultType.Error && (result.Code == NoticeCode || apiName == ApiName.BattleEnd));
        // A notice without a result must not replace the remembered answer.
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

    /// <summary>Calls an endpoint whose answer is only the envelope.</summary>
    /// <returns>Null after a failure. The player has been told of it.</returns>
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

    /// <summary>Calls an endpoint whose answer has no envelope.</summary>
    /// <returns>Whether the call has succeeded.</returns>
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

    /// <returns>Null when the client has restarted meanwhile: the answer is no longer needed.</returns>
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

    /// <summary>Stores an answer's tokens and envelope, and classifies the answer.</summary>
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

    // Bodies and tokens are not logged: others may see the log.
    static void Log(NetworkResult result, WebRequest request) =>
        VEMDebug.Log($"{request.Address}: {request.Outcome} {request.Error} {result}");
}
