@echo off
rem test A B runs the tests with either in their names. A filter with a special character, such as "A&B", needs quotes.
setlocal
set "filter=%~1"
:next
shift /1
if "%~1"=="" goto run
set "filter=%filter%|%~1"
goto next

:run
if defined filter (dotnet test "%~dp0Pelloran.slnx" --filter "%filter%") else dotnet test "%~dp0Pelloran.slnx"
