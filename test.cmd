@if "%~1"=="" (dotnet test "%~dp0Pelloran.slnx") else dotnet test "%~dp0Pelloran.slnx" --filter "%~1"
